/*
 * Shows one department of the label: who leads it, a paid search for candidates, and the people
 * found by the last search. `DepartmentView` reads the department's slot and passes the head and
 * the candidates to their own panels, whose buttons call the staff functions. Firing asks for
 * confirmation first, while searching and hiring act at once. The costs on screen come from the
 * same staff module that carries out these actions.
 */
import { orZero } from '../../../core/numbers';
import type { LabelStaff, OwnedLabel } from '../../../core/record/own-label';
import { state } from '../../../core/state';
import { sentence } from '../../../i18n/sentence';
import { confirmSheet } from '../../../shell/overlays/question';
import { About } from '../../../ui/about';
import { Avatar } from '../../../ui/avatar';
import { FigureTile } from '../../../ui/figure-tile';
import { faceAtWork } from '../../../world/artists/faces';
import { lblMoney } from '../money-text';
import {
  deptOf,
  lblConfirmFire,
  lblHireStaff,
  lblScoutStaff,
  lblScoutStaffCost,
  signingFee,
  slotOf,
} from '../staff';
import { lblStaffCap } from '../standing';
import type { DeptKey } from '../tables.data';
import css from './label.module.css';
import { GoButton, LabelIcon, Panel, Room } from './room';

/** A department with its head, and those who would like to be it. */
export function DepartmentView({ dept: key }: { dept: DeptKey }) {
  const label = state.ownedLabel;
  // Found before the label is checked, since the page without a label still needs the department's
  // name as its title.
  const dept = deptOf(key);
  if (!label) return <Room label={null} title={dept.name} children={null} />;
  // The head and the candidates are separate, so a search can be run and its results shown while
  // somebody holds the post.
  const { hired, candidates, scoutedWeek } = slotOf(label, key);
  const search = sentence`Run a Search • ${lblMoney(lblScoutStaffCost(key))}`;
  // The first candidate's id goes along to say which pool was on screen. It is undefined when
  // there is none.
  const run = () => lblScoutStaff(label, key, candidates[0]?.id);
  // The search button sits in a box keyed by the first candidate's id, so a new pool makes Preact
  // build the box anew instead of reusing it. The box is marked out of reach only when the bank is
  // below the cost: exactly enough is still fine.
  return (
    <Room label={label} title={dept.name}>
      <div class="flex items-center gap-3.5 pt-1">
        <LabelIcon icon={dept.icon} color="var(--accent-ink)" />
        <p class="min-w-0">
          <b class="title block">{dept.name}</b>
          <span class="text-ink-2">{dept.desc}</span>
        </p>
      </div>
      {hired ? (
        <Head label={label} dept={key} head={hired} />
      ) : (
        <Panel>
          <p class="title">No {dept.role}</p>
          <p class="small mt-1.5">This department does nothing until it is staffed.</p>
        </Panel>
      )}
      <Panel>
        <h2 class="label">Candidate Search</h2>
        <p class="small mt-2 mb-3">
          Opens a pool of 15–30 candidates. Experience drives salary; traits drive everything else.
        </p>
        <div
          key={candidates[0]?.id}
          class={`rests-first ${label.bank < lblScoutStaffCost(key) ? 'out-of-reach' : ''}`}
        >
          <GoButton onClick={run}>{search}</GoButton>
        </div>
      </Panel>
      {candidates.length > 0 && (
        <>
          <p class="label mt-6">{sentence`${candidates.length} Candidates • Week ${scoutedWeek}`}</p>
          {candidates.map((staff) => (
            <Candidate key={staff.id} label={label} dept={key} staff={staff} />
          ))}
        </>
      )}
    </Room>
  );
}

/**
 * Shared by both panels. Each adds the person under its own name, `head` or `staff`.
 */
interface StaffProps {
  label: OwnedLabel;
  dept: DeptKey;
}

/** Everyone has their own face: candidates of one search have numbers in a row. */
const Face = ({ of: { id, name }, size }: { of: LabelStaff; size: number }) => (
  <Avatar name={name} picture={faceAtWork(name, orZero(Number(id.slice(1))))} size={size} />
);

/**
 * Draws the person in charge and is used only when the slot has one, so it needs no empty case.
 */
function Head({ label, dept, head }: StaffProps & { head: LabelStaff }) {
  const { id, name, exp, skill, loyalty, salary, traitName, traitDesc } = head;
  // The ceiling takes no label or department as input, so the same one holds for the heads of all
  // departments.
  const cap = lblStaffCap();
  // The amount on the button comes from `signingFee`, which also decides below whether a candidate
  // is affordable. A change to it moves both figures, and the text here, which speaks of four
  // weeks of salary, has to keep up with it.
  const fire = () =>
    confirmSheet(
      sentence`${deptOf(dept).name} stops functioning until you hire a replacement. Severance is four weeks of salary.`,
      () => lblConfirmFire(label, dept, id),
      {
        title: sentence`Fire ${name}?`,
        yesLabel: sentence`Fire • ${lblMoney(signingFee(head))}`,
        noLabel: 'Cancel',
      },
    );
  // Skill goes grey once it reaches the cap, and the last line of the panel changes with it.
  // Loyalty is green from 60, gold from 35 and red below. Its text is rounded down, so 59.8 reads
  // 59% and is gold, in line with the limit.
  return (
    <Panel>
      <div class="flex items-center gap-3 large-text:flex-wrap">
        <Face of={head} size={56} />
        <p class="min-w-0 flex-1 large-text:basis-[55%]">
          <span class="label">Current Head</span>
          <b class="block truncate text-[17px]">{name}</b>
          <span class="small">{sentence`${deptOf(dept).role} • ${exp} years experience`}</span>
        </p>
        <button type="button" class="ml-auto min-h-11 px-2 font-[700] text-down text-[13px]" onClick={fire}>
          FIRE
        </button>
      </div>
      <div class="mt-4 grid grid-cols-3 gap-2">
        <FigureTile label="Skill" figure={skill} tone={skill >= cap ? 'text-ink-2' : css.accent} />
        <FigureTile
          label="Loyalty"
          figure={`${Math.floor(loyalty)}%`}
          tone={loyalty >= 60 ? 'text-up' : loyalty >= 35 ? 'text-gold' : 'text-down'}
        />
        <FigureTile label="Salary" figure={`${lblMoney(salary)}/wk`} />
      </div>
      <p class="mt-3 rounded-tile bg-white/6 p-3">
        <b class="block">{traitName}</b>
        <span class="small">{traitDesc}</span>
      </p>
      <p class="small mt-3">
        {skill >= cap
          ? 'They have hit the ceiling your Management skill allows. Raise Management to let them keep growing.'
          : sentence`They gain skill each week they have work to do. Your Management skill caps them at ${cap}.`}
      </p>
    </Panel>
  );
}

function Candidate({ label, dept, staff }: StaffProps & { staff: LabelStaff }) {
  // The face depends on the digits after the first character of the id, so a new form of id would
  // change how people look.
  const { id, name, exp, skill, salary, traitName, traitDesc } = staff;
  // Skill is highlighted from 75 up, a fixed mark that does not move with the cap used for a head.
  // The hire button is marked out of reach when the bank is below the signing fee, which is a
  // separate sum from the weekly salary shown beside it.
  return (
    <Panel>
      <div class="flex items-center gap-3">
        <Face of={staff} size={48} />
        <p class="min-w-0 flex-1">
          <b class="block truncate">{name}</b>
          <span class="label">
            {exp === 1 ? sentence`1 year • ${traitName}` : sentence`${exp} years • ${traitName}`}
          </span>
        </p>
        <p class="text-end">
          <span class="label block">Skill</span>
          <b class={`figure text-[22px] ${skill >= 75 ? css.accent : ''}`}>{skill}</b>
        </p>
      </div>
      <p class="small mt-3">{traitDesc}</p>
      <div class="mt-3 flex items-center justify-between gap-3">
        <p>
          <span class="small block">Asking</span>
          <b>{lblMoney(salary)}/wk</b>
        </p>
        <div class={`min-w-0 flex-1 ${label.bank < signingFee(staff) ? 'out-of-reach' : ''}`}>
          <GoButton onClick={() => lblHireStaff(label, dept, id)}>
            Hire
            <About>{name}</About>
          </GoButton>
        </div>
      </div>
    </Panel>
  );
}
