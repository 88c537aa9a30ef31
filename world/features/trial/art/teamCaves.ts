/** The caves of 九幽魔窟: what lives there, in the light of its own fire. */
import {
  at,
  between,
  circle,
  clipped,
  type Drawing,
  glow,
  oval,
  random,
  rect,
  shape,
  stroked,
  wash,
} from '../../../art/draw';
import { beingOf, draw } from '../../../art/figure';
import { fog, mistBand, mountains } from '../../../art/scene';
import { gold, ink } from '../../../art/tokens';
import { bitten } from '../../../art/ui';
import { caves } from '../teamCaves';

/** The dark, the rock, and the light of each cave. */
const lights: Record<string, [dark: string, rock: string, light: string]> = {
  1: ['#1B0E12', '#4A2420', '#E8703A'],
  2: ['#0B1620', '#1F4450', '#58C4C4'],
  3: ['#130E22', '#3A2A5C', '#B08CF0'],
};

/** Rocks that hang from the ceiling. */
function fangs(width: number, length: number, color: string, seed: string): string {
  const r = random(`fangs${seed}`);
  // About one for every 52 across: 14 over a width of 720, 4 over 216. Each hangs from the middle
  // part of its own slot, so the tips keep their distance while the broad roots may overlap. The
  // roots start at -4, so no gap shows at the ceiling.
  const count = Math.round(width / 52);
  return Array.from({ length: count }, (_, i) => {
    const [x, half] = [((i + between(r, 0.2, 0.8)) / count) * width, between(r, 18, 46)];
    const drop = length * between(r, 0.3, 1);
    return shape(
      `M${x - half} -4Q${x - half * 0.3} ${drop * 0.5} ${x} ${drop}Q${x + half * 0.4} ${drop * 0.4} ${x + half} -4Z`,
      color,
    );
  }).join('');
}

/**
 * The backdrop shared by the page, the boss and the tile. `middle` is the height of the fire; the
 * glow, the far rocks and the fog all hang on it, so they move together. The dark fangs come after
 * the glow and stand out against it.
 */
function cave(id: string, width: number, height: number, middle = height * 0.45): string {
  // An unknown id takes the colours of cave 1.
  const [dark, rock, light] = lights[id] ?? lights[1];
  const r = random(`embers${id}${width}`);
  // One ember for every 14,000 of area, which keeps them equally dense at any size: 81 on the page
  // of 720 by 1580, but 2 on a tile of 216 by 150.
  const embers = Array.from({ length: Math.round((width * height) / 14_000) }, () =>
    circle(
      between(r, 0, width),
      between(r, 0, height),
      between(r, 0.8, 2.8),
      light,
      `opacity="${between(r, 0.25, 0.85)}"`,
    ),
  );
  return (
    rect(0, 0, width, height, wash([0, dark], [0.5, rock], [1, dark])) +
    circle(
      width / 2,
      middle,
      Math.max(width, height * 0.6) * 0.62,
      glow([0, light, 0.75], [0.35, light, 0.3], [1, light, 0]),
    ) +
    mountains(width, middle + height * 0.22, height * 0.3, dark, `cave far ${id}`, {
      alpha: 0.45,
      peaks: 5,
      steep: 0.8,
    }) +
    fog(width, middle, height * 0.26, light, 0.22) +
    fangs(width, height * 0.2, dark, id) +
    embers.join('')
  );
}

/**
 * The second entry of the fourth guard names the boss, so a cave needs at least four guards. An
 * unknown id falls back to the first cave in the list, which must not be empty.
 */
const bossOf = (id: string) => String((caves.find((one) => String(one.id) === id) ?? caves[0]).guards[3][1]);

/** Behind the whole page. */
export function caveSky(id: string, width = 720, height = 1580): Drawing {
  const [dark, , light] = lights[id] ?? lights[1];
  // The fire is set at 400 instead of the usual 45 per cent of the height, which would be 711. The
  // ledge of two ovals is fixed around x = 360 and suits the default width only.
  const body =
    cave(id, width, height, 400) +
    oval(360, 640, 330, 74, dark, 'opacity=".85"') +
    oval(360, 632, 300, 58, light, 'opacity=".16"') +
    [-40, 380].map((x, i) => mistBand(x, 560 + 60 * i, 340, light, `cave${id}${i}`, 0.2)).join('');
  return { width, height, body };
}

/** The master of a cave. */
export function caveBoss(id: string, width = 560, height = 420): Drawing {
  const [dark, , light] = lights[id] ?? lights[1];
  // The shadow goes under the figure and the mist over it, which veils the ground where it stands.
  const view =
    cave(id, width, height) +
    oval(width / 2, height - 46, 170, 30, dark, 'opacity=".8"') +
    at(width / 2, height - 44, draw(beingOf(bossOf(id)), { pen: 1.2 }), 1.75) +
    mistBand(-20, height - 60, 260, light, `boss${id}`, 0.3) +
    mistBand(width - 250, height - 40, 260, light, `boss b${id}`, 0.3);
  const frame = stroked(bitten(2, 2, width - 4, height - 4, 16), gold[500], 4);
  return { width, height, body: clipped(bitten(0, 0, width, height, 17), view) + frame };
}

/** A cave to choose. */
export function caveTile(id: string, width = 216, height = 150): Drawing {
  // The figure's origin lies 46 below the lower edge, so the clipping cuts it off there. The dark
  // that rises over the last 70 is painted after it and softens the cut.
  const view =
    cave(id, width, height) +
    at(width * 0.62, height + 46, draw(beingOf(bossOf(id)), { pen: 1.1 }), 1.15) +
    rect(0, height - 70, width, 70, wash([0, ink[900], 0], [1, ink[900], 0.9]));
  const frame = stroked(bitten(1.5, 1.5, width - 3, height - 3, 11), gold[700], 3);
  return { width, height, body: clipped(bitten(0, 0, width, height, 12), view) + frame };
}
