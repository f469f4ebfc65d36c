/**
 * The script that spares a page two things which Android's web view lets end in nothing: what a form posts into another
 * window, such as a bank's that confirms a card, would load out of sight; and a photo field that wants the camera alone
 * would block all fields for files while the application may not use the camera.
 */
export const oneWindow = `(function () {
  if (window.ardexHasOneWindow) return;
  window.ardexHasOneWindow = true;
  var open = window.open;
  function keep(form) {
    // Without an address, it only finds the frame or window of that name.
    var place = form.target && form.target !== '_blank' && open.call(window, '', form.target);
    if (!place || place.top !== window.top) form.target = '_self';
  }
  var submit = HTMLFormElement.prototype.submit;
  HTMLFormElement.prototype.submit = function () {
    keep(this);
    submit.call(this);
  };
  addEventListener('submit', function (event) {
    keep(event.target);
  });
  addEventListener('click', function (event) {
    if (event.target.type === 'file') event.target.removeAttribute('capture');
  }, true);
})();
true;`;
