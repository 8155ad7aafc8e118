// Sample pictures for the examples.
const picture = (svg: string) => ({ uri: `data:image/svg+xml,${encodeURIComponent(svg)}` });

export const portrait = picture(`
  <svg xmlns="http://www.w3.org/2000/svg" viewBox="3 5 54 72" width="162" height="216">
    <path fill="#d8c6b4" d="M0 0h60v80H0z" />
    <path fill="#8a4b2a" d="M17 50C15 20 20 13 30 13s15 7 13 37Z" />
    <path fill="#f4f1ec" d="M0 84c0-19 9-29 21-32h18c12 3 21 13 21 32Z" />
    <path fill="#e6b292" d="M24 40h12v11a6 6 0 0 1-12 0Z" />
    <path fill="#f5cfb3" d="M19 29c0-8 4-13 11-13s11 5 11 13c0 10-5 18-11 18S19 39 19 29Z" />
    <path fill="#8a4b2a" d="M17 34C14 18 22 11 30 11s16 7 13 23l-4-7c-5-1-9-3-11-7-3 6-7 9-11 14Z" />
  </svg>`);

export const landscape = picture(`
  <svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 400 300" width="800" height="600">
    <path fill="#c9d6ea" d="M0 0h400v300H0z" />
    <circle fill="#fff0cb" cx="300" cy="80" r="36" />
    <path fill="#7fa6a0" d="M0 220 110 100l80 90 60-50 150 110v50H0Z" />
    <path fill="#41635d" d="M0 260q200-70 400 0v40H0Z" />
  </svg>`);
