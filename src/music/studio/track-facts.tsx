import { type ComponentChildren, Fragment } from 'preact';
import { closeBottomSheet, openSheet } from '../../shell/overlays/sheet';
import { Icon } from '../../ui/icon';
import { SheetRow } from '../../ui/sheet-row';
import { useLive } from '../../ui/use-live';
import { RELEASE_FORMATS, TRACK_LENGTHS } from './options.data';
import { openStudioGenreSelector } from './pickers/genre-picker';
import { changeSession, type Session, session } from './session';

/** Genre, format, length and the explicit label. A tap changes them. */
export function TrackFacts({ made: { genres, format, length, explicit } }: { made: Session }) {
  return (
    <div class="mt-4 flex flex-wrap gap-2">
      <Fact name="Genre" onClick={openStudioGenreSelector}>
        {genres.join(' · ')}
      </Fact>
      <Fact name="Release Format" onClick={() => openSheet('Select Track Format', Formats)}>
        {format}
      </Fact>
      <button
        type="button"
        id="studio-explicit"
        aria-pressed={explicit}
        title="Mark if track has explicit lyrics"
        class={`finger flex h-9 items-center gap-2 rounded-full border px-3 text-[13px] font-[620] ${explicit ? 'border-violet bg-violet-soft text-violet-pale' : 'border-transparent bg-riser'}`}
        onClick={() => changeSession({ explicit: !explicit })}
      >
        <span class="sign grid size-4 place-items-center rounded-[4px] bg-track text-[10px] font-extrabold">
          E
        </span>
        Explicit Content
      </button>
      <Fact name="Track Length" onClick={() => openSheet('Select Track Length', Lengths)}>
        {lengthText(length)}
      </Fact>
    </div>
  );
}

interface FactProps {
  name: string;
  children: ComponentChildren;
  onClick: () => void;
}

function Fact({ name, children, onClick }: FactProps) {
  return (
    <button
      type="button"
      class="finger flex h-9 max-w-full items-center gap-2 rounded-full bg-riser px-3 text-[13px] font-[620] active:opacity-60"
      onClick={onClick}
    >
      <span class="sr-only">{name}: </span>
      <span class="truncate">{children}</span>
      <Icon name="chevron-down" class="text-[10px] text-ink-3" />
    </button>
  );
}

function lengthText(length: string): string {
  const known = TRACK_LENGTHS.find(({ value }) => value === length);
  return known ? `${known.label} — ${known.tag}` : length;
}

const chosen = <Icon name="check" class="text-violet-light" />;

function Formats() {
  const format = useLive(session)?.format;
  return (
    <div>
      {RELEASE_FORMATS.map((name) => (
        <SheetRow
          key={name}
          value={name}
          trailing={name === format ? chosen : ''}
          onClick={() => {
            changeSession({ format: name });
            closeBottomSheet();
          }}
        />
      ))}
    </div>
  );
}

function Lengths() {
  const length = useLive(session)?.length;
  return (
    <div>
      {TRACK_LENGTHS.map(({ value, label, tag, group }, place) => (
        <Fragment key={value}>
          {/* A new group without a title is separated by a gap. */}
          {place > 0 && group !== TRACK_LENGTHS[place - 1]?.group && (
            <h3 class="label pt-4 pb-0.5">{group}</h3>
          )}
          <SheetRow
            value={`${label} — ${tag}`}
            trailing={value === length ? chosen : ''}
            onClick={() => {
              changeSession({ length: value });
              closeBottomSheet();
            }}
          />
        </Fragment>
      ))}
    </div>
  );
}
