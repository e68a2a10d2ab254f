import type { Picture } from './art';

/** A red packet with a coin, for what a share has earned. */
export const redPacket: Picture = {
  width: 240,
  height: 296,
  body: `<g transform="scale(2)">
    <defs><linearGradient id="r" x2="0" y2="1"><stop offset="0" stop-color="#FF6A4D"/><stop offset="1" stop-color="#E02A20"/></linearGradient>
    <linearGradient id="f" x2="0" y2="1"><stop offset="0" stop-color="#FF8263"/><stop offset="1" stop-color="#EE3F2C"/></linearGradient>
    <linearGradient id="cA" x2="1" y2="1"><stop offset="0" stop-color="#FFEDB0"/><stop offset="1" stop-color="#F7B93C"/></linearGradient>
    <linearGradient id="cB" x2="1" y2="1"><stop offset="0" stop-color="#F9C654"/><stop offset="1" stop-color="#E2931C"/></linearGradient>
    </defs>
    <rect x="6" y="4" width="108" height="140" rx="14" fill="url(#r)"/>
    <path d="M6 18A14 14 0 0 1 20 4h80a14 14 0 0 1 14 14v30Q60 88 6 48z" fill="url(#f)"/>
    <path d="M6 48Q60 88 114 48" fill="none" stroke="#B81A12" stroke-width="2" opacity=".35"/>
    <g transform="translate(60 64) rotate(0) scale(0.34)"><circle r="50" fill="url(#cB)"/>
    <circle r="47" cy="-2" fill="url(#cA)"/>
    <circle r="37" cy="-2" fill="none" stroke="#DE9420" stroke-width="2.5" opacity=".7"/>
    <path transform="translate(-24 -24) scale(2)" d="M11.562 3.266a.5.5 0 0 1 .876 0L15.39 8.87a1 1 0 0 0 1.516.294L21.183 5.5a.5.5 0 0 1 .798.519l-2.834 10.246a1 1 0 0 1-.956.734H5.81a1 1 0 0 1-.957-.734L2.02 6.02a.5.5 0 0 1 .798-.519l4.276 3.664a1 1 0 0 0 1.516-.294z" fill="#C97A12"/>
    <path d="M-36-22A42 42 0 0 1-8-43" fill="none" stroke="#fff" stroke-width="5" stroke-linecap="round" opacity=".8"/></g>
  </g>`,
};
