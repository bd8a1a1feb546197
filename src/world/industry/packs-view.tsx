/*
 * Draws one card for each entry of `ARTIST_PACKS`, below a row that counts `FAKE_ARTISTS` and
 * leads to another page. The key of an entry travels down as the pack's id: the card asks
 * `isInstalled` with it and hands it to `packChange` when the player presses the button.
 * `undertake` then covers the screen until that work has ended or failed, and ignores a press
 * while a cover with the same id is still up. A tap on the text of a card only opens a preview in
 * a sheet.
 */
import { open } from '../../core/page';
import { ARTIST_PACKS, type ArtistPack } from '../../data/artist-packs';
import { inLanguage } from '../../i18n/in-language';
import { drawn } from '../../i18n/sentence';
import { closeBottomSheet, openSheet } from '../../shell/overlays/sheet';
import { Growing } from '../../ui/growing';
import { Icon } from '../../ui/icon';
import { Page } from '../../ui/page';
import { PlainButton } from '../../ui/plain-button';
import { SheetRow } from '../../ui/sheet-row';
import { FAKE_ARTISTS } from '../artists/pool';
import { isInstalled, packChange } from './change-packs';
import css from './industry.module.css';
import { undertake } from './working-cover';

/** Shows the artist packs. The player can add and remove them. */
export function PacksView() {
  // Cards follow the key order of `ARTIST_PACKS`. Keys that look like whole numbers would come
  // first, in rising order, wherever they were written.
  return (
    <Page title="Artist Packs">
      <p class="text-[14px] text-ink-2">
        Each change brings in new artists. Your own songs and albums stay as they are.
      </p>
      <div class="card my-3 py-1">
        <SheetRow
          icon="users"
          value="Everyone in the industry"
          line={`${FAKE_ARTISTS.length} artists`}
          chevron
          onClick={() => open('openNPCEditor')}
        />
      </div>
      <ul class="grid grid-cols-1 gap-3">
        <Growing onePhone={5}>
          {Object.entries(ARTIST_PACKS).map(([id, pack]) => (
            <li key={id}>
              <PackCard id={id} pack={pack} />
            </li>
          ))}
        </Growing>
      </ul>
    </Page>
  );
}

/**
 * The preview and the change have separate buttons, because a button can't contain another one. So
 * the card itself takes no clicks.
 */
function PackCard({ id, pack }: { id: string; pack: ArtistPack }) {
  const { name, desc, icon, color, bg, artists } = pack;
  // Read once per render, so that the state, the button's word, its label and its class agree. The
  // label adds the pack's name, since the bare word is the same on many cards.
  const isIn = isInstalled(id);
  return (
    <article class={css.pack} style={{ '--tint': color, background: bg }}>
      <div class="relative flex items-center gap-3.5 p-4">
        <span class={css.badge}>
          <Icon name={icon} />
        </span>
        <button
          type="button"
          class="row-button min-w-0 flex-1"
          onClick={() => openSheet('Pack Contents', PackContents, { pack })}
        >
          <b class="title block hyphens-auto break-words text-[17px] uppercase leading-tight">{name}</b>
          <span class="mt-1 block text-[13px] text-ink-2 leading-snug">{desc}</span>
          <span class="small mt-1.5 block">
            <Icon name="users" class="mr-1.5 text-[10px]" />
            {artists.length} Artists inside
          </span>
        </button>
        <Icon name="chevron-right" class="text-small text-ink-3" />
      </div>
      <div class={css.state}>
        {isIn ? (
          <b class="text-up">
            <Icon name="circle-check" class="mr-2" />
            Active
          </b>
        ) : (
          <span class="text-ink-3">Not Installed</span>
        )}
        <button
          type="button"
          aria-label={isIn ? drawn`REMOVE ${inLanguage(name)}` : drawn`INSTALL ${inLanguage(name)}`}
          class={`finger ${css.change} ${isIn ? css.remove : ''}`}
          onClick={() => undertake(packChange(id))}
        >
          {isIn ? 'REMOVE' : 'INSTALL'}
        </button>
      </div>
    </article>
  );
}

/**
 * The place serves as key, so a name that occurs twice does no harm. Spreading the name splits it
 * by code points, so the badge never shows half of a surrogate pair, as `artist[0]` could.
 */
function PackContents({ pack: { name, desc, icon, color, artists } }: { pack: ArtistPack }) {
  // The sheet isn't rendered inside the card, so it can't inherit the card's `--tint` and sets its
  // own.
  return (
    <div style={{ '--tint': color }}>
      <div class="flex flex-col items-center pb-3 text-center">
        <span class={`${css.badge} ${css.large}`}>
          <Icon name={icon} />
        </span>
        <b class="title mt-3 uppercase">{name}</b>
        <span class="mt-1 text-[14px] text-ink-2">{desc}</span>
      </div>
      <ul aria-label={name} class="custom-scroll max-h-[50vh]">
        {artists.map((artist, place) => (
          <li key={place} class="flex min-h-12 items-center gap-3 border-line border-b last:border-0">
            <span aria-hidden="true" class={`${css.badge} ${css.small}`}>
              {[...artist][0]}
            </span>
            <span dir="auto" class="min-w-0 flex-1 truncate font-[620]">
              {artist}
            </span>
          </li>
        ))}
      </ul>
      <div class="sheet-dock">
        <PlainButton onClick={closeBottomSheet}>Close Preview</PlainButton>
      </div>
    </div>
  );
}
