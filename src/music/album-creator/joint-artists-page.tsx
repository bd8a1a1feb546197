import { useMemo, useState } from 'preact/hooks';
import { canPay } from '../../common/price';
import { formatCompact, formatMoney } from '../../core/format';
import { state } from '../../core/state';
import { closeBottomSheet, openSheet } from '../../shell/overlays/sheet';
import { Avatar } from '../../ui/avatar';
import { EmptyState } from '../../ui/empty-state';
import { Icon } from '../../ui/icon';
import { LongList } from '../../ui/long-list';
import { RowText } from '../../ui/row-text';
import { SearchField } from '../../ui/search-field';
import { SectionTitle } from '../../ui/section-title';
import { SheetRow } from '../../ui/sheet-row';
import { jointGains } from './album-outlook';
import type { ProjectDraft } from './draft';
import {
  addCollabToProject,
  hasRoomForCollab,
  type JointCandidate,
  jointCandidates,
  jointFee,
  removeProjectCollab,
} from './joint-artists';

/** Shows the artists who make the whole album with the player. */
export function JointArtists({ album }: { album: ProjectDraft }) {
  const { collabs, songs } = album;
  const gainOf = collabs.length > 0 && songs.length > 0 && jointGains(album);
  return (
    <>
      <SectionTitle
        title="Joint Artists"
        aside={
          <button
            type="button"
            class="finger rounded-full bg-violet-soft px-3.5 py-2 text-[13px] font-[680] text-violet-pale active:opacity-60"
            onClick={() => openProjectCollabMenu(album)}
          >
            + Add
          </button>
        }
      />
      <p class="small">Optional featured artists on the project</p>
      <div id="project-collab-list" class="card mt-3 py-1">
        {collabs.length === 0 && <SheetRow icon="microphone" value="No features added. Solo project." />}
        {collabs.map(({ name, price }) => (
          <SheetRow
            key={name}
            icon="microphone"
            value={name}
            line={
              <>
                {`Paid ${formatMoney(price)}`}
                {gainOf && (
                  <>
                    {' · '}
                    <Gain streams={gainOf({ name, price })} />
                  </>
                )}
              </>
            }
            trailing={
              <button
                type="button"
                aria-label={`Remove ${name}`}
                class="finger grid size-8 place-items-center rounded-full bg-riser text-[12px] text-ink-2"
                onClick={() => removeProjectCollab(name)}
              >
                <Icon name="xmark" />
              </button>
            }
          />
        ))}
      </div>
    </>
  );
}

/** Smaller gains aren't worth a figure. */
const WORTH_TELLING = 20;

function Gain({ streams }: { streams: number }) {
  if (Math.abs(streams) < WORTH_TELLING) return <span class="text-ink-3">Adds no streams</span>;
  return streams > 0 ? (
    <span class="text-up">{`+${formatCompact(streams)} streams`}</span>
  ) : (
    <span class="text-down">{`−${formatCompact(-streams)} streams`}</span>
  );
}

function openProjectCollabMenu(album: ProjectDraft): void {
  if (!hasRoomForCollab()) return;
  openSheet('Add Joint Artist / Feature', Candidates, { artists: jointCandidates(), album });
}

interface CandidatesProps {
  artists: readonly JointCandidate[];
  album: ProjectDraft;
}

function Candidates({ artists, album }: CandidatesProps) {
  const [search, setSearch] = useState('');
  const hasSongs = album.songs.length > 0;
  const gainOf = useMemo(() => jointGains(album), [album]);
  const wanted = search.trim().toLocaleLowerCase();
  const found = artists.filter(({ name }) => name.toLocaleLowerCase().includes(wanted));
  return (
    <>
      <p class="small pb-3">
        {hasSongs
          ? "They share the credits. The streams are what they'd add to the first week."
          : "They share the credits. Choose your songs first to see how many streams they'd add."}
      </p>
      <SearchField label="Search artists" value={search} onInput={setSearch} />
      <div class="-mx-2 h-[50cqh] overflow-y-auto overscroll-contain px-2">
        {found.length === 0 && <EmptyState icon="user-slash" title="No artists found" />}
        <LongList
          key={wanted}
          items={found}
          rowHeight={64}
          keyOf={({ name }) => name}
          label="Artists"
          row={(artist) => <Candidate artist={artist} gain={hasSongs ? gainOf(artist) : null} />}
        />
      </div>
    </>
  );
}

function Candidate({ artist, gain }: { artist: JointCandidate; gain: number | null }) {
  const { name, price, requiredBuzz, pic } = artist;
  const add = () => {
    addCollabToProject(artist);
    closeBottomSheet();
  };
  return (
    <div class="relative flex h-full items-center gap-3">
      <Avatar name={name} picture={pic} size={44} />
      <RowText onClick={add}>
        <span dir="auto" class="block truncate text-left leading-[1.2] font-[640]">
          {name}
        </span>
        <span class={`small block ${state.buzz < requiredBuzz ? 'text-down' : ''}`}>
          Needs {formatCompact(requiredBuzz)} Buzz
        </span>
      </RowText>
      <span class="row-end">
        <span class={`block ${canPay(jointFee(artist)) ? '' : 'text-ink-3'}`}>${formatCompact(price)}</span>
        {gain !== null && (
          <span class="small block font-normal whitespace-nowrap">
            <Gain streams={gain} />
          </span>
        )}
      </span>
    </div>
  );
}
