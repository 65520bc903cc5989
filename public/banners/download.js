/*
 * Fills the banner page and saves its banners as PNG files. The elements are built first, and a
 * click on the button then renders each one by its id. The page must already contain a style
 * element, .banners and the button when this runs.
 */
import { banners } from './banners.js';

const markup = ({ id, title, emoji, start, end, wishes }) => `
  <div id="${id}" class="banner" style="--start: ${start}; --end: ${end}">
    <span class="emoji">${emoji}</span>
    <span class="title">${title}</span>
    <span>${wishes}</span>
    <span class="brand">Tivalune</span>
  </div>`;

/** Renders an element to a canvas, by way of an SVG image that embeds it with the page's styles. */
async function render(element) {
  const { offsetWidth: width, offsetHeight: height } = element;
  // An SVG image cannot see the page's style sheet, so the style element travels inside it.
  // XMLSerializer writes the well-formed XML that an SVG needs.
  const content = [document.querySelector('style'), element]
    .map((node) => new XMLSerializer().serializeToString(node))
    .join('');
  const svg = `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}"><foreignObject width="100%" height="100%">${content}</foreignObject></svg>`;
  const image = new Image();
  // Unencoded, the # of a colour would end the data URL.
  image.src = `data:image/svg+xml,${encodeURIComponent(svg)}`;
  // Drawing before the image is decoded would leave the canvas blank.
  await image.decode();
  const canvas = Object.assign(document.createElement('canvas'), { width, height });
  canvas.getContext('2d').drawImage(image, 0, 0);
  return canvas;
}

async function downloadBanner(id, fileName) {
  const href = (await render(document.getElementById(id))).toDataURL('image/png');
  Object.assign(document.createElement('a'), { href, download: fileName }).click();
}

/** Half a second apart, because browsers block many downloads at once. */
function downloadAllBanners() {
  for (const [index, { id }] of banners.entries()) {
    // Banner 0 starts at once and banner 9 after 4.5 seconds.
    setTimeout(downloadBanner, index * 500, id, `${id}.png`);
  }
}

document.querySelector('.banners').innerHTML = banners.map(markup).join('');
document.querySelector('button').addEventListener('click', downloadAllBanners);
