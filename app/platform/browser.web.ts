// A mouse drag that ends on the element it began on is a click to the browser: without this, each swipe would also press the card under it.
let x = 0;
let y = 0;
addEventListener(
  'pointerdown',
  (event) => {
    x = event.clientX;
    y = event.clientY;
  },
  true,
);
addEventListener(
  'click',
  (event) => {
    if (event.detail && Math.hypot(event.clientX - x, event.clientY - y) > 10) {
      event.stopPropagation();
      event.preventDefault();
    }
  },
  true,
);

// A swipe to the right must not leave the page, and a drag must not select its texts.
const style = document.createElement('style');
style.textContent =
  'html,body{overscroll-behavior:none} body{user-select:none} input,textarea{user-select:text}';
document.head.append(style);

export {};
