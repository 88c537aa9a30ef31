import { Flagable } from '@/model/meta/Flagable';

const SELECTED = 1;

export interface QuestionRecord {
  templateId: number;
  type: number;
  desc: string;
  /** What follows a free text. */
  next?: number;
  /** Each with the question that follows it; 0 at the end. */
  options?: { templateId: number; optionDesc: string; next: number }[];
  /** What the player has answered. */
  answer?: string;
}

export class QuestionOption extends Flagable {
  constructor(
    readonly templateId: number,
    readonly optionDesc: string,
    readonly next: number,
  ) {
    super();
  }

  get isSelected(): boolean {
    return this.hasFlag(SELECTED);
  }

  set isSelected(on: boolean) {
    this.setFlag(SELECTED, on);
  }
}

/** A question of the questionnaire. */
export class Question {
  static readonly MULTIPLE = 2;
  static readonly FREE_TEXT = 3;

  readonly templateId: number;
  readonly type: number;
  readonly desc: string;
  readonly options: QuestionOption[];
  answer: string;
  private readonly next: number;

  constructor({ templateId, type, desc, next = 0, options = [], answer = '' }: QuestionRecord) {
    this.templateId = templateId;
    this.type = type;
    this.desc = desc;
    this.next = next;
    this.answer = answer;
    this.options = options.map((option) => new QuestionOption(option.templateId, option.optionDesc, option.next));
  }

  get isFreeText(): boolean {
    return this.type === Question.FREE_TEXT;
  }

  /** A tap on an option: of several it is ticked or not, else it takes the place of the one before. */
  refreshOptionsStatus(optionId: number): void {
    for (const option of this.options) {
      const isTapped = option.templateId === optionId;
      if (this.type !== Question.MULTIPLE) option.isSelected = isTapped;
      else if (isTapped) option.isSelected = !option.isSelected;
    }
  }

  getSelectOptions(): QuestionOption[] {
    return this.options.filter(({ isSelected }) => isSelected);
  }

  getAnswer(): string {
    return this.getSelectOptions()
      .map(({ templateId }) => templateId)
      .join('#');
  }

  /** The first chosen option leads on. */
  getNextId(answer: string): number {
    if (this.isFreeText) return this.next;
    const [first] = answer.split('#').map(Number);
    return this.options.find(({ templateId }) => templateId === first)?.next ?? 0;
  }
}
