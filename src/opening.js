// Runs while the game's code is still on its way. The bundler leaves it as it is: its own code would come along.

// Without all of the code the page can only begin anew.
addEventListener(
  'error',
  ({ target }) => {
    if (target instanceof HTMLScriptElement)
      document.querySelector('#opening a').style.visibility = 'visible';
  },
  true,
);

// The first pictures are decoded meanwhile.
globalThis.decodedAhead = new Map();
for (const { href } of document.querySelectorAll('link[href$=".webp"]')) {
  const read = fetch(href).then((response) => response.blob());
  decodedAhead.set(
    href,
    read.then(createImageBitmap).catch(() => null),
  );
}
