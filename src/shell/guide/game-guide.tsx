/*
 * Shows the short guide in a sheet by turning `GAME_GUIDE` into one card for each entry. A change
 * of its words needs no change here.
 */
import { Icon } from '../../ui/icon';
import { openSheet } from '../overlays/sheet';
import { GAME_GUIDE } from './game-guide.data';

/** A short guide on one page. */
export const openGameGuide = (): void => openSheet('Game Guide', GameGuide);

/**
 * `openGameGuide` above may name this constant before it is set, because it reads it only when
 * called.
 */
const GameGuide = () => (
  <>
    {GAME_GUIDE.map(({ heading, icon, colour, lines }) => (
      <section key={heading} class="card">
        <h3 class="flex items-center gap-2.5 font-bold">
          <span style={{ color: colour }}>
            <Icon name={icon} />
          </span>
          {heading}
        </h3>
        <ul class="mt-2 flex flex-col gap-1.5 text-ink-2">
          {lines.map(([subject, text]) => (
            <li key={subject}>
              <b class="block text-ink">{subject}</b>
              {text}
            </li>
          ))}
        </ul>
      </section>
    ))}
  </>
);
