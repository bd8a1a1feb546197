/*
 * Draws the cell studio, where the player names a song and records it. The title lives in this
 * component until the record button hands it to recordJailSong, whose result goes straight to
 * tellInside as the news to show. The phone tier decides the icon and the words about the
 * microphone.
 */
import { useState } from 'preact/hooks';
import type { Jail } from '../../core/record/life';
import { tellInside } from '../../shell/overlays/tell-for-sure';
import { closeKeyboard } from '../../ui/growing-field';
import { Icon } from '../../ui/icon';
import { GEAR, recordJailSong } from './cell-song';
import css from './jail.module.css';

export function StudioTab({ jail }: { jail: Jail }) {
  const [title, setTitle] = useState('');
  // GEAR needs an entry for each phone tier, as the verdict and its colour are read without a
  // fallback.
  const { verdict, tone } = GEAR[jail.phoneTier];
  const record = () => {
    // The title is passed on as typed, even when empty, so any rule about it belongs in
    // recordJailSong. The field is cleared only after the call.
    tellInside('tellFate', recordJailSong(title));
    setTitle('');
  };
  return (
    <>
      <div class="text-center">
        <Icon
          name={jail.phoneTier === 3 ? 'microphone-lines' : 'mobile-screen'}
          class="text-[30px] text-ink-2"
        />
        <h2 class="title mt-2 text-[18px]">Contraband Studio</h2>
        <p class="small">Record raw tracks from your cell.</p>
      </div>
      <div class={css.phone}>
        <p class="small flex justify-between">
          <span>No Service</span>
          <span>
            14% <Icon name="battery-quarter" />
          </span>
        </p>
        <label class="mt-4 block">
          <span class="small">Voice Memo Title</span>
          <input
            id="jail-song-title"
            type="text"
            dir="auto"
            enterkeyhint="done"
            placeholder="e.g. Free Me (Freestyle)"
            class={css.field}
            value={title}
            onInput={({ currentTarget }) => setTitle(currentTarget.value)}
            onKeyDown={closeKeyboard}
          />
        </label>
        <p class="mt-3 flex justify-between gap-3 text-[14px]">
          Mic Quality <b class={tone}>{verdict}</b>
        </p>
        <p class="small mt-3">
          Jail tracks receive a massive 3X viral hype multiplier when released to the public.
        </p>
        <button type="button" class={css.record} onClick={record}>
          <i aria-hidden="true" /> REC (-50 NRG)
        </button>
      </div>
    </>
  );
}
