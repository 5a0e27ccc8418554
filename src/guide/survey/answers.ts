import { app } from '../../core/app';
import { decoded } from '../../core/text/decoded';
import { TemplateStore } from '../../templates/TemplateStore';

/** A questionnaire that the player may answer, with its questions in their order. */
export interface Questionnaire {
  wjId: number;
  wtIds: readonly number[];
}

export interface QuestionnaireAnswer {
  id: number;
  /** For each of five options its number if it is chosen, else 0. */
  check_box: number[];
  text: string;
}

export interface QuestionnaireAnswerSet {
  id: number;
  answers: QuestionnaireAnswer[];
}

export const AnswerType = { ONE: 1, SEVERAL: 2, TEXT: 3 } as const;
/** An option that asks for words of the player. */
const OTHER = '其他';
export const OPTIONS = [1, 2, 3, 4, 5] as const;

export const isOther = (question: number, option: number): boolean =>
  TemplateStore.getWjdc_questionTempById(question)?.[`answer${option}`] === OTHER;

/** What the player has written stays until he leaves the game. */
export function answersOf(questionnaire: number): QuestionnaireAnswerSet {
  const kept = app.activityMgr.investigate_answer;
  let answers = kept.find(({ id }) => id === questionnaire);
  if (!answers) {
    answers = { id: questionnaire, answers: [] };
    kept.push(answers);
  }
  return answers;
}

/** Every questionnaire that the player has reached and not answered yet. */
export function getInvestigateTemps(): Questionnaire[] {
  const player = app.player;
  const level = [0, player.GetCompanyLv(), player.GetVip()];
  return (TemplateStore.data.tb_wjdc ?? [])
    .filter(({ id, condition: [kind, least] }) => !player.GetWenJuanBit(id) && level[kind] >= least)
    .map(({ id }) => ({
      wjId: id,
      wtIds: (TemplateStore.data.tb_wjdc_question ?? [])
        .filter(({ type }) => type === id)
        .map((row) => row.id),
    }));
}

/** Whether an answer says anything. */
export function isAnswered({ id, check_box, text }: QuestionnaireAnswer): boolean {
  if (TemplateStore.getWjdc_questionTempById(id)?.answer_type === AnswerType.TEXT) return text !== '';
  return check_box.some((option) => option > 0 && (!isOther(id, option) || text !== ''));
}

/** Whether the player has chosen nothing where he has to. */
export const isOpen = ({ id, check_box }: QuestionnaireAnswer): boolean =>
  TemplateStore.getWjdc_questionTempById(id)?.answer_type !== AnswerType.TEXT &&
  !check_box.some((option) => option > 0);

/** What the player means by what he writes; undefined if it cannot be read. */
export const cleanText = (written: string): string | undefined => decoded(written.replace(/\s/g, ''));
