import { state } from '../../core/state';

/** The background of the dashboard: the player's own picture, dimmed to keep the text readable, or a faint glow. */
export function HomeBackgroundPicture() {
  const picture = state.settings.homeBgImage;
  return (
    <div
      aria-hidden="true"
      class={`pointer-events-none absolute inset-0 ${
        picture
          ? 'cvt-has-home-bg bg-(image:--cvt-home-bg) bg-cover bg-center after:mask-[linear-gradient(rgb(0_0_0/0.6),rgb(0_0_0/0.85))] after:absolute after:inset-0 after:bg-night'
          : 'bg-[radial-gradient(circle_at_top,rgb(88_28_135/0.05),transparent_60%)]'
      }`}
      style={picture ? { '--cvt-home-bg': addressInStyle(picture) } : undefined}
    />
  );
}

/** The address may come from a restored backup, so quotes in it must not end the CSS value early. */
function addressInStyle(picture: string): string {
  return `url("${picture.replace(/["\\\n\r\f]/g, encodeURIComponent)}")`;
}
