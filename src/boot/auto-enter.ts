/** Names the slot whose career the page was reloaded for. */
export const AUTO_ENTER = 'cvt_autoenter';
