/*
 * Shows the result of a recording: cover, title, quality and what the session cost. The song
 * itself is looked up in the game's state by the id in `finished`, while the receipt lines come
 * from `finished`, so the costs are those noted for that session and aren't worked out again from
 * the song. From here the player goes on to the list of songs, or back into the studio with
 * `replay`.
 */
import { open } from '../../core/page';
import { state } from '../../core/state';
import { CountUp } from '../../ui/count-up';
import { Cover } from '../../ui/cover';
import { CoverGlow } from '../../ui/cover-glow';
import { Icon } from '../../ui/icon';
import { MainButton } from '../../ui/main-button';
import { PictureBar } from '../../ui/picture-bar';
import { PlainButton } from '../../ui/plain-button';
import { textSize } from '../../ui/text-size';
import { useLive } from '../../ui/use-live';
import css from '../../ui/wizard.module.css';
import { titleSize } from '../catalog/title-field';
import { finished, replay } from './go-on';
import { ReceiptLines } from './receipt-lines';

/** The receipt for a finished song: its quality and its cost. */
export function SongReceipt() {
  const done = useLive(finished);
  // Without a finished session the id is undefined. The check below therefore asks for both `done`
  // and `song`, and a song that is no longer in the state leaves the screen empty instead of
  // failing.
  const song = state.songs.find(({ id }) => id === done?.id);
  if (!done || !song) return null;
  const { title, type, masterStyle, coverArt, quality } = song;
  // Both limits belong to the lower band: 81 is the first quality in the best colour, 80 and 51
  // are gold, and 50 is already in the lowest.
  const tone = quality > 80 ? 'text-up' : quality > 50 ? 'text-gold' : 'text-down';
  return (
    <div class={`${css.wizard} relative isolate overflow-clip`}>
      <CoverGlow src={coverArt} />
      {/* biome-ignore lint/a11y/noNoninteractiveTabindex: nothing in it takes the focus, and it scrolls. */}
      <div tabIndex={0} class={`-outline-offset-2 ${css.panel}`}>
        <PictureBar title={title} way={false} class="-top-1 -mx-edge" />
        <header class="flex flex-col items-center pt-[max(env(safe-area-inset-top),28px)] text-center">
          <span class="rounded-full bg-violet-soft px-3 py-1.5 text-label font-bold text-violet-pale">
            <Icon name="check" class="mr-1.5" />
            Track Finalized
          </span>
          <h1
            dir="auto"
            class="figure mt-5 max-w-full leading-[1.15] break-words"
            style={{ fontSize: textSize(titleSize(title) + 2) }}
          >
            {title}
          </h1>
          <p class="small mt-1.5">
            {type} • {masterStyle}
          </p>
          <Cover src={coverArt} size="28cqh" radius={22} class="mt-5 shadow-[0_24px_70px_-20px_black]" />
        </header>
        <section class="card mt-5">
          <div class="flex items-center gap-4">
            <div class="min-w-0 flex-1">
              <h2 class="title text-[17px]">Overall Quality</h2>
              <p class="small">Based on skills & team</p>
            </div>
            <p class={`figure shrink-0 text-[38px] ${tone}`}>
              <CountUp to={quality} />
              <span class="text-[15px] text-ink-3">/100</span>
            </p>
          </div>
        </section>
        <section class="card mt-2.5">
          <h2 class="title mb-1 text-[17px]">Session Receipt</h2>
          <ReceiptLines lines={done.receipt} />
        </section>
      </div>
      <footer class={`${css.dock} grid gap-2`}>
        <MainButton onClick={() => open('songs')}>Save to Vault</MainButton>
        <PlainButton onClick={replay}>Replay / Edit</PlainButton>
      </footer>
    </div>
  );
}
