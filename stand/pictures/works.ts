// Photos of done work: the same things in other frames and lights.
const works = {
  tap: {
    frame: '0 26 216 180',
    drawing:
      '<defs><linearGradient id="w" x1="0" y1="0" x2="1" y2="1"><stop offset="0" stop-color="#dfe6e4"/><stop offset="1" stop-color="#a9b9b8"/></linearGradient><linearGradient id="c" x1="0" y1="0" x2="1" y2="0"><stop offset="0" stop-color="#6f7a80"/><stop offset=".25" stop-color="#f4f7f8"/><stop offset=".5" stop-color="#aab4b9"/><stop offset=".8" stop-color="#e9eef0"/><stop offset="1" stop-color="#5e686e"/></linearGradient><linearGradient id="s" x1="0" y1="0" x2="0" y2="1"><stop offset="0" stop-color="#c9d1d3"/><stop offset="1" stop-color="#8b979b"/></linearGradient><radialGradient id="l" cx=".2" cy=".1" r="1"><stop offset="0" stop-color="#fff" stop-opacity=".55"/><stop offset="1" stop-color="#fff" stop-opacity="0"/></radialGradient><filter id="b"><feGaussianBlur stdDeviation="5"/></filter></defs><rect width="216" height="236" fill="url(#w)"/><g stroke="#f1f5f4" stroke-width="2.5" opacity=".8"><path d="M0 44h216M0 92h216M0 140h216M36 0v44M108 0v44M180 0v44M0 44v48M72 44v48M144 44v48M36 92v48M108 92v48M180 92v48"/></g><rect width="216" height="236" fill="url(#l)"/><path d="M0 172h216v64H0z" fill="#d9d2c6"/><path d="M0 172h216v5H0z" fill="#f2ede4"/><ellipse cx="112" cy="212" rx="92" ry="24" fill="#6f7b80"/><ellipse cx="112" cy="209" rx="92" ry="23" fill="url(#s)"/><ellipse cx="112" cy="214" rx="78" ry="17" fill="#7c898e"/><ellipse cx="62" cy="180" rx="30" ry="6" fill="#3b4347" opacity=".4" filter="url(#b)"/><path d="M52 178V92c0-32 20-52 48-52s46 18 46 46v14" fill="none" stroke="#59646a" stroke-width="20"/><path d="M52 178V92c0-32 20-52 48-52s46 18 46 46v14" fill="none" stroke="#b4bfc4" stroke-width="17"/><path d="M48 178V92c0-34 22-56 52-56" fill="none" stroke="#fff" stroke-width="3.5" stroke-linecap="round" opacity=".9"/><path d="M57 178V94c0-28 18-46 43-46s40 16 40 40" fill="none" stroke="#78848a" stroke-width="2.5" opacity=".6"/><rect x="134" y="96" width="24" height="11" rx="3" fill="url(#c)"/><rect x="36" y="150" width="32" height="30" rx="5" fill="url(#c)"/><path d="M66 160c12-3 24-10 32-8 3 1 3 6 0 7-10 3-20 6-32 9Z" fill="url(#c)"/><path d="M146 122c4 7 6 10 6 13.5a6 6 0 0 1-12 0c0-3.5 2-6.5 6-13.5Z" fill="#e9f6ff" stroke="#8fb4c6" stroke-width="1"/><path d="M143 136a3 3 0 0 0 2 3" stroke="#fff" stroke-width="1.5" fill="none"/>',
  },
  clean: {
    frame: '0 30 136 130',
    drawing:
      '<rect width="136" height="182" fill="#7fa6a0"/><circle cx="110" cy="34" r="52" fill="#93b8b1"/><path d="M0 136h136v46H0z" fill="#5c8680"/><path d="M30 92h52l-6 58H36Z" fill="#f4d27a"/><path d="M28 86h56v10H28z" rx="4" fill="#e5b94f"/><path d="M34 88c0-30 44-30 44 0" fill="none" stroke="#f7efe0" stroke-width="4"/><path d="M92 104h22v46H92z" fill="#f5f1ea"/><path d="M96 92h14v12H96z" fill="#d7604f"/><path d="M92 84h22v9H92z" fill="#d7604f"/><path d="M92 120h22v14H92z" fill="#3f5fae"/>',
  },
  pipe: {
    frame: '0 30 136 130',
    drawing:
      '<rect width="136" height="182" fill="#5a6aa6"/><circle cx="24" cy="40" r="50" fill="#6a7ab5"/><path d="M0 140h136v42H0z" fill="#41508a"/><path d="M96 20v58c0 18-10 26-26 26H54v40" fill="none" stroke="#d9dee8" stroke-width="22"/><path d="M90 20v58c0 14-7 20-20 20H48v46" fill="none" stroke="#fff" stroke-width="4" opacity=".7"/><path d="M80 48h32v13H80zM38 118h32v13H38z" fill="#e7a24a"/>',
  },
  book: {
    frame: '0 30 136 130',
    drawing:
      '<rect width="136" height="182" fill="#b56a5c"/><circle cx="100" cy="46" r="48" fill="#c27d6f"/><path d="M0 142h136v40H0z" fill="#8f4f45"/><path d="M22 126h88v18H22z" fill="#3c4a73"/><path d="M28 130h82v10H28z" fill="#f3ead9"/><path d="M30 108h76v18H30z" fill="#e3b04f"/><path d="M30 112h70v10H30z" fill="#fbf3e2"/><path d="M68 60c10-8 26-4 26 12 0 18-12 34-24 34S44 90 44 72c0-16 16-20 24-12Z" fill="#d94a41"/><path d="M68 60c0-8 3-13 9-16" stroke="#4d3427" stroke-width="4" fill="none" stroke-linecap="round"/><path d="M74 50c6-8 14-8 18-6-2 7-10 11-18 6Z" fill="#6f9a55"/>',
  },
};

type Work = keyof typeof works;
export const isWork = (name: string): name is Work => name in works;

/** `number` tells photos of one thing apart. */
export function drawWork(name: Work, number: number, width: number, height: number): string {
  const { frame, drawing } = works[name];
  const turned = number % 2 ? ' transform="scale(-1 1)" transform-origin="center"' : '';
  return `<svg xmlns="http://www.w3.org/2000/svg" viewBox="${frame}" width="${width}" height="${height}" preserveAspectRatio="xMidYMid slice"><g${turned}>${drawing}</g></svg>`;
}
