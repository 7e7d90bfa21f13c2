import type { FeedbackQuestion } from '../content/records';
import { watchUser } from '../request/headers';
import { responseSuccess } from '../request/reply';
import { answersTo, entryOf, mapAnswerToState, withEntries } from './answerLists';
import { joined, textsOf } from './known';
import type { FeedbackAnswerEntry, FormName, Known } from './records';
import { keepAnswer, sendAnswer, unsentForm } from './sendAnswer';

export type ChangeAnswers = (answers: FeedbackAnswerEntry[]) => FeedbackAnswerEntry[];

interface Options {
  /** Milliseconds without a further change before the answers are sent by themselves. */
  wait: number;
  /** Told when what was sent by itself did not arrive. */
  onFailure: (error: unknown) => void;
}

/**
 * The answers of a form while it is open. What the person answers here counts above all that the service tells, however
 * often and in whatever order its lists arrive, and is sent until the service has confirmed it.
 */
export class FormAnswers {
  /** Everything answered during this visit, and what the last one could not send. */
  private given: readonly FeedbackAnswerEntry[];
  /** What the service may hold: it has shown it, or was sent it from here. */
  private known: Known;
  private timer?: ReturnType<typeof setTimeout>;
  private saving?: Promise<boolean>;
  private readonly listeners = new Set<() => void>();
  private readonly isCurrentUser = watchUser();

  constructor(
    private readonly name: FormName,
    private readonly options: Options,
  ) {
    const unsent = unsentForm(name);
    this.given = unsent?.answers ?? [];
    this.known = joined(unsent?.known, textsOf(this.given));
  }

  subscribe = (listener: () => void) => {
    this.listeners.add(listener);
    return () => this.listeners.delete(listener);
  };

  /** The same list until the next change. */
  getGiven = () => this.given;

  /** Changes the answers to the given questions, starting from the newest ones. */
  change(questions: readonly FeedbackQuestion[], change: ChangeAnswers): void {
    const before = answersTo(questions, this.given);
    const after = change(before);
    const changed = after.filter((entry) => !before.includes(entry));
    if (!changed.length) return;

    this.given = withEntries(this.given, changed);
    const answers = withEntries(unsentForm(this.name)?.answers ?? [], after);
    const saved = mapAnswerToState(questions);
    const shown = after.map(({ question_id }) => entryOf(saved, question_id) ?? { question_id, customerAnswers: [] });
    this.known = joined(this.known, textsOf(shown));
    keepAnswer({ ...this.name, answers, known: this.known });
    clearTimeout(this.timer);
    this.timer = setTimeout(() => this.save().catch(this.options.onFailure), this.options.wait);
    for (const listener of this.listeners) listener();
  }

  /**
   * Sends at once what the service has not confirmed, and waits for it; rejects when it did not arrive.
   * False: the user has signed out.
   */
  save = (): Promise<boolean> => {
    clearTimeout(this.timer);
    this.saving ??= this.sendAll().finally(() => {
      this.saving = undefined;
    });
    return this.saving;
  };

  private async sendAll(): Promise<boolean> {
    // A change that comes meanwhile goes out as well
    while (this.isCurrentUser()) {
      const post = unsentForm(this.name);
      if (!post) return true;
      this.known = joined(this.known, textsOf(post.answers));
      const reply = await sendAnswer(post);
      if (!reply) return false;
      if (!responseSuccess(reply)) throw reply.data;
    }
    return false;
  }
}
