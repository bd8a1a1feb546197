import { Refusal } from '../../core/refusal';

/** Refuses an action on a tour. To name the action in the title of the message, use `titled` around it. */
export function refuse(message: string, missing?: string): never {
  throw new Refusal('On tour', message).at(missing);
}

/** Gives refusals inside `action` this title, such as "Cannot book show". */
export function titled<Answer>(title: string, action: () => Answer): Answer {
  try {
    return action();
  } catch (thrown) {
    throw thrown instanceof Refusal ? new Refusal(title, thrown.message).at(thrown.missing) : thrown;
  }
}
