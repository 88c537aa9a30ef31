/** All quads of the game: pictures and plain colours, tinted, brightened or grey. */
export function quadShader(maxSources: number): { vertex: string; fragment: string } {
  return {
    vertex: `
      in vec2 aPosition;
      in vec2 aPlace;
      in vec4 aColor;
      in vec4 aExtra;
      out vec2 vPlace;
      out vec4 vColor;
      out vec4 vAdd;
      out float vSlot;
      void main() {
        gl_Position = vec4(aPosition, 0.0, 1.0);
        float flags = floor(aExtra.a * 255.0 + 0.5);
        float isPlain = step(64.0, flags);
        float isDouble = step(32.0, mod(flags, 64.0));
        float isGray = step(16.0, mod(flags, 32.0));
        vPlace = aPlace;
        vColor = vec4(aColor.rgb * (1.0 + isDouble), aColor.a);
        vAdd = vec4(aExtra.rgb, isGray);
        vSlot = mod(flags, 16.0) - isPlain * 16.0;
      }`,
    // Pictures have their colours multiplied with alpha already.
    fragment: `
      in vec2 vPlace;
      in vec4 vColor;
      in vec4 vAdd;
      in float vSlot;
      uniform sampler2D uTextures[${maxSources}];
      void main() {
        vec4 c = vec4(1.0);
        if (vSlot > -0.5) { ${pick(0, maxSources)} }
        vec3 rgb = mix(c.rgb, vec3(dot(c.rgb, vec3(0.299, 0.587, 0.114))), vAdd.a);
        rgb = min(rgb * vColor.rgb + vAdd.rgb * c.a, vec3(c.a));
        finalColor = vec4(rgb, c.a) * vColor.a;
      }`,
  };
}

/** Finds the slot in a few steps, where a chain would ask for each. */
function pick(from: number, to: number): string {
  if (to - from === 1) return `c = texture(uTextures[${from}], vPlace);`;
  const middle = (from + to) >> 1;
  return `if (vSlot < ${middle}.0 - 0.5) { ${pick(from, middle)} } else { ${pick(middle, to)} }`;
}

/** Spreads light over a page in one direction: across, then down. */
export function blurShader(pageSize: number): { vertex: string; fragment: string } {
  return {
    vertex: `
      in vec2 aPosition;
      in vec2 aPlace;
      in vec4 aColor;
      in vec4 aExtra;
      out vec2 vPlace;
      out vec2 vStep;
      out float vGain;
      void main() {
        gl_Position = vec4(aPosition, 0.0, 1.0);
        vPlace = aPlace;
        float reach = aExtra.r * 255.0 / 8.0 / 4.0 / ${pageSize}.0;
        vStep = aExtra.g > 0.5 ? vec2(0.0, reach) : vec2(reach, 0.0);
        vGain = aExtra.g > 0.5 ? 2.0 : 1.0;
      }`,
    // Half of the light would lie under the figure; the second pass makes up for it.
    fragment: `
      in vec2 vPlace;
      in vec2 vStep;
      in float vGain;
      uniform sampler2D uTextures[1];
      void main() {
        vec4 sum = texture(uTextures[0], vPlace) * 0.2042;
        sum += (texture(uTextures[0], vPlace + vStep) + texture(uTextures[0], vPlace - vStep)) * 0.1802;
        sum += (texture(uTextures[0], vPlace + vStep * 2.0) + texture(uTextures[0], vPlace - vStep * 2.0)) * 0.1238;
        sum += (texture(uTextures[0], vPlace + vStep * 3.0) + texture(uTextures[0], vPlace - vStep * 3.0)) * 0.0663;
        sum += (texture(uTextures[0], vPlace + vStep * 4.0) + texture(uTextures[0], vPlace - vStep * 4.0)) * 0.0276;
        finalColor = min(sum * vGain, vec4(1.0));
      }`,
  };
}
