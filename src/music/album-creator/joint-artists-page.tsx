/*
 * Lists the joint artists of the draft and opens a sheet in which another can be found and added.
 * The candidates are built once, when the sheet opens, and the tapped one goes unchanged to
 * addCollabToProject, which checks it and takes the fee. Removing an artist goes through
 * removeProjectCollab, which pays the stored price back.
 */
import { useRef, useState } from 'preact/hooks';
import { canPay } from '../../common/price';
import { searchedBy } from '../../common/search';
import { formatCompact, formatMoney } from '../../core/format';
import { state } from '../../core/state';
import { closeBottomSheet, openSheet } from '../../shell/overlays/sheet';
import { Avatar } from '../../ui/avatar';
import { EmptyState } from '../../ui/empty-state';
import { LongList } from '../../ui/long-list';
import { RowText } from '../../ui/row-text';
import { SearchField } from '../../ui/search-field';
import { SectionTitle } from '../../ui/section-title';
import { SheetRow } from '../../ui/sheet-row';
import { SignButton } from '../../ui/sign-button';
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
  const { collabs } = album;
  // Remembers, for as long as this component stays mounted, that there was an artist at some time.
  // It only picks the wording of the empty row: a list that was emptied reads differently from one
  // that was never filled. A ref is enough, because a change of the list already causes the render
  // that reads it.
  const hadSome = useRef(false);
  if (collabs.length > 0) hadSome.current = true;
  return (
    <>
      <SectionTitle
        title="Joint Artists"
        aside={
          <button
            type="button"
            class="finger rounded-full bg-violet-soft px-3.5 py-2 text-[13px] font-[680] text-violet-pale active:opacity-60"
            onClick={() => openProjectCollabMenu()}
          >
            + Add
          </button>
        }
      />
      <p class="small">Optional featured artists on the project</p>
      <div id="project-collab-list" class="card mt-3 py-1">
        {collabs.length === 0 && (
          <SheetRow
            icon="microphone"
            value={hadSome.current ? 'Solo Project. No features added.' : 'No features added. Solo project.'}
          />
        )}
        {collabs.map(({ name, price }) => (
          <SheetRow
            key={name}
            icon="microphone"
            value={name}
            line={`Paid ${formatMoney(price)}`}
            trailing={
              <SignButton
                icon="xmark"
                label={`Remove ${name}`}
                class="finger size-8 rounded-full bg-riser text-[12px] text-ink-2"
                onClick={() => removeProjectCollab(name)}
              />
            }
          />
        ))}
      </div>
    </>
  );
}

function openProjectCollabMenu(): void {
  // With a full list, hasRoomForCollab has already shown the reason, so nothing more is said here.
  // Without a draft it returns false silently.
  if (!hasRoomForCollab()) return;
  // The list is made here and not inside Candidates, which renders again with each typed letter.
  // Some artists would then name another fee, and the price on the row could differ from the one
  // charged.
  openSheet('Add Joint Artist / Feature', Candidates, { artists: jointCandidates() });
}

function Candidates({ artists }: { artists: readonly JointCandidate[] }) {
  const [search, setSearch] = useState('');
  const finds = searchedBy(search);
  const found = artists.filter(({ name }) => finds(name));
  // The search text is the list's key, so each change of it mounts a new LongList, which starts
  // without the state of the previous one. Rows fill the fixed height of 64, so a taller row needs
  // a new rowHeight as well.
  return (
    <div class="min-h-[70vh]">
      <div class="list-top">
        <SearchField label="Search artists" value={search} onInput={setSearch} />
      </div>
      {found.length === 0 && <EmptyState icon="user-slash" title="No artists found" />}
      <LongList
        key={search}
        items={found}
        rowHeight={64}
        keyOf={({ name }) => name}
        label="Artists"
        row={(artist) => <Candidate artist={artist} />}
      />
    </div>
  );
}

/**
 * The colours only warn, and the row can still be tapped. Buzz equal to the requirement is enough,
 * both here and in addCollabToProject, which makes the actual decision.
 */
function Candidate({ artist }: { artist: JointCandidate }) {
  const { name, price, requiredBuzz, pic } = artist;
  const add = () => {
    // Throws a Refusal if the artist can't join, so the sheet closes only after a success and
    // otherwise stays open for another choice.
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
          Req: {formatCompact(requiredBuzz)} Buzz
        </span>
      </RowText>
      <span class="row-end">
        <span class={`block ${canPay(jointFee(artist)) ? '' : 'text-ink-3'}`}>{formatMoney(price)}</span>
      </span>
    </div>
  );
}
