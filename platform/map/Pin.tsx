/** A map service's own pin, its tip on the point. */
export const Pin = () => (
  <svg width={28} height={72} viewBox="0 0 28 72" aria-hidden style={{ display: 'block' }}>
    <path d="M14 36C6 25 3 20 3 13a11 11 0 0 1 22 0c0 7-3 12-11 23Z" fill="#d33b2c" stroke="white" />
    <circle cx={14} cy={13} r={4} fill="white" />
  </svg>
);
