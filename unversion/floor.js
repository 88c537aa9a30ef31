// Comes before all other scripts, in words that every browser knows: who can't play reads why.
function tellUnplayable() {
  var note = document.createElement('p');
  note.textContent = '此裝置無法顯示遊戲畫面，請更新系統或瀏覽器後再試。';
  note.style.cssText =
    'position:fixed;left:0;right:0;top:0;bottom:0;z-index:20;margin:0;padding:60% 12% 0;' +
    'background:#1e1215;color:#f7ecd2;font:20px/1.6 sans-serif;text-align:center';
  document.body.appendChild(note);
}

// The phone's splash screen lies over the note. Some shells bring it later than the page.
function uncoverNote(event) {
  if (navigator.splashscreen) navigator.splashscreen.hide();
  else if (event.type === 'load') document.addEventListener('deviceready', uncoverNote);
}

// Chrome has both from 69 on, iOS from 13.4 on. The scripts need hardly more than that.
var isTooOld = !window.ResizeObserver || !Array.prototype.flat;
if (isTooOld) {
  tellUnplayable();
  window.addEventListener('load', uncoverNote);
}
