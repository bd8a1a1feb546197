/** The blue badge of verified accounts. */
export const Seal = () => (
  <svg viewBox="0 0 24 24" width="15" height="15" role="img" class="inline-block shrink-0">
    <title>Verified</title>
    <path
      fill="#1d8ff2"
      d="M12 1l2.9 2.2 3.6-.3 1 3.5 3 2-1.3 3.6 1.3 3.6-3 2-1 3.5-3.6-.3L12 23l-2.9-2.2-3.6.3-1-3.5-3-2L2.8 12 1.5 8.4l3-2 1-3.5 3.6.3z"
    />
    <path fill="none" stroke="white" stroke-width="2.4" d="M7.5 12.3l3 3 6-6.3" />
  </svg>
);
