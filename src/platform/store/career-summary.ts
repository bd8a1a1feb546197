import type { JsonRecord } from './json';
import { fieldsOf, valueAt } from './json-fields';

const SHOWN = new Set(['name', 'genre', 'avatar', 'week', 'date', 'cash', 'fans', 'netWorth']);

/** What the launcher shows of a stored career, or null when the text holds no career that a player has created. */
export function careerSummary(json: string): JsonRecord | null {
  try {
    const row = readRow(json);
    const isCareer = typeof row.name === 'string' && row.name && row.name !== 'Player' && 'week' in row;
    return isCareer && json.endsWith('}') ? row : null;
  } catch {
    return null;
  }
}

function readRow(json: string): JsonRecord {
  const { career, savedAt } = openEnvelope(json);
  const row: JsonRecord = {};
  let missing = SHOWN.size;
  for (const [name, at] of fieldsOf(json, career)) {
    if (!SHOWN.has(name)) continue;
    row[name] = valueAt(json, at);
    if (--missing === 0) break;
  }
  return { ...row, updated: savedAt };
}

/** The envelope's own fields come before the career. The oldest careers were stored without one. */
function openEnvelope(json: string): { career: number; savedAt: number } {
  let savedAt = 0;
  for (const [name, at] of fieldsOf(json)) {
    if (name === 'state') return { career: at, savedAt };
    if (name === 'savedAt') savedAt = Number(valueAt(json, at)) || 0;
    else if (name !== 'saveVersion') break;
  }
  return { career: 0, savedAt };
}
