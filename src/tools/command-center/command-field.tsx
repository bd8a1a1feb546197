/*
 * Keeps the typed text local to this component and the understood order in pending, which outlives
 * a redraw. Showing the plan hands the text to mogulPlanCommand, which sets pending, and the live
 * value then brings up the card with the titles already drawn. Editing the text afterwards leaves
 * that card as it is until the plan is asked for again.
 */
import { useState } from 'preact/hooks';
import { formatNumber } from '../../core/format';
import { sentence } from '../../i18n/sentence';
import { MainButton } from '../../ui/main-button';
import { PlainButton } from '../../ui/plain-button';
import { TextField } from '../../ui/text-field';
import { useLive } from '../../ui/use-live';
import { type CommandPlan, makesAlbum, mogulExecuteCommand, mogulPlanCommand, pending } from './command';

/** Reads an order in plain words, and shows how it was understood. */
export function CommandField() {
  const order = useLive(pending);
  const [text, type] = useState('');
  return (
    <div class="mt-5 pb-2">
      <TextField
        id="mogul-command"
        label="Or say it in your own words"
        placeholder="12 hip-hop songs, quality 75 to 95, promoted, and an album of the best 10 songs"
        rows={2}
        longest={null}
        value={text}
        onChange={type}
      />
      <div class="mt-2.5">
        <PlainButton onClick={() => mogulPlanCommand(text)}>Show the plan</PlainButton>
      </div>
      {order && (
        <Understood
          order={order}
          onConfirm={() => {
            // Hands over the very object that was drawn, since mogulExecuteCommand compares it
            // with pending by identity. Carrying it out sets pending to null, which takes this
            // card away.
            mogulExecuteCommand(order);
            type('');
          }}
        />
      )}
    </div>
  );
}

/** The order as it will be carried out. */
function Understood({ order, onConfirm }: { order: CommandPlan; onConfirm: () => void }) {
  // An albumCount above count is cut down for display, as the slice in mogulExecuteCommand also
  // does: with a count of 5 and an albumCount of 10, the card says 5.
  const { count, genre, low, high, promote, albumCount, titles } = order;
  return (
    <div class="card mt-3">
      <b class="block font-[700]">
        {count === 1 ? sentence`1 ${genre} song` : sentence`${formatNumber(count)} ${genre} songs`}
      </b>
      <p class="small mt-1">{sentence`Unique in-game titles · quality ${low}–${high}`}</p>
      <p class="small mt-1">Credits rotate across the producer, writer, composer and mixer rosters.</p>
      <p class="small mt-1">{promote ? 'Promotion package included.' : 'No automatic promotion.'}</p>
      {makesAlbum(order) && (
        <p class="small mt-1">
          {sentence`Album created from the best ${Math.min(albumCount, count)} tracks.`}
        </p>
      )}
      <p dir="auto" class="mt-2.5 mb-3 text-[14px]">
        {titles.join(' · ')}
      </p>
      <MainButton onClick={onConfirm}>CONFIRM & CREATE</MainButton>
    </div>
  );
}
