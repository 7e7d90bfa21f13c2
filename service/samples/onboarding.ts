/*
 * Builds the questions put to a new customer, in two groups keyed by MANDATORY and OPTIONAL. Each
 * goes through one helper, which numbers the answers and leaves the result empty. The lists come
 * from a function, so each call gives new question objects, and an answer_result filled in for one
 * caller does not turn up for the next.
 */
import type { OnboardingQuestion } from '../../src/core/content/records';
import { OnBoardingFlow } from '../../src/foundation/constants/persons';
import { type Worded, type Wording, words } from '../words';

/**
 * The answer kinds come from the same constants as the group keys. AN_SINGLE marks questions whose
 * answers exclude each other, such as 303 with yes, no and not sure; AN_MULTIPLE those where
 * several can hold, such as 302.
 */
const { AN_SINGLE, AN_MULTIPLE } = OnBoardingFlow;

/**
 * Answer ids are derived from the question: 301 gives 3010 to 3013, and the six answers of 311 run
 * from 3110 to 3115. This keeps them unique for up to ten answers; an eleventh under 301 would get
 * 3020, the first id of 302. Inserting or reordering answers shifts the ids, so add new ones at
 * the end if the old ids must hold.
 */
const question = (
  id: number,
  answer_type: number,
  background_color: string | undefined,
  content: Wording,
  answers: Wording[],
): Worded<OnboardingQuestion> => ({
  id,
  content,
  answer_type,
  background_color,
  answers: answers.map((answer, index) => ({ id: id * 10 + index, content: answer })),
  answer_result: null,
});

/** What a new customer is asked: the questions that everybody answers, and those for whoever wants to go on. */
export const onboardingQuestions = () => ({
  [OnBoardingFlow.MANDATORY]: [
    question(
      301,
      AN_SINGLE,
      undefined,
      words('What brings you to Tessaron?', 'Điều gì đưa bạn đến với Tessaron?', '您为什么选择 Tessaron？'),
      [
        words('I want to know my health risks', 'Tôi muốn biết nguy cơ sức khỏe của mình', '我想了解自己的健康风险'),
        words('I want to know myself better', 'Tôi muốn hiểu bản thân hơn', '我想更了解自己'),
        words('A doctor has sent me', 'Bác sĩ giới thiệu cho tôi', '医生推荐我来的'),
        words('I have received a test as a gift', 'Tôi được tặng xét nghiệm', '别人送了我一份检测'),
      ],
    ),
    question(
      302,
      AN_MULTIPLE,
      '#1F8074',
      words('Whom would you like to have tested?', 'Bạn muốn xét nghiệm cho ai?', '您想为谁做检测？'),
      [
        words('Myself', 'Bản thân tôi', '我自己'),
        words('My partner', 'Vợ hoặc chồng tôi', '我的伴侣'),
        words('My children', 'Con tôi', '我的孩子'),
        words('My parents', 'Bố mẹ tôi', '我的父母'),
      ],
    ),
    question(
      303,
      AN_SINGLE,
      '#6F51C4',
      words('Have you had a genetic test before?', 'Bạn đã từng làm xét nghiệm gen chưa?', '您以前做过基因检测吗？'),
      [
        words('Yes', 'Rồi', '做过'),
        words('No, this is the first one', 'Chưa, đây là lần đầu', '没有，这是第一次'),
        words('I am not sure', 'Tôi không chắc', '不确定'),
      ],
    ),
  ],
  [OnBoardingFlow.OPTIONAL]: [
    question(
      311,
      AN_MULTIPLE,
      '#C2602B',
      words('Which of these would you like to read about?', 'Bạn muốn đọc về chủ đề nào?', '您想阅读哪些方面的内容？'),
      [
        words('Nutrition', 'Dinh dưỡng', '营养'),
        words('Sleep', 'Giấc ngủ', '睡眠'),
        words('Exercise', 'Vận động', '运动'),
        words('Cancer prevention', 'Phòng ngừa ung thư', '癌症预防'),
        words('Children', 'Trẻ em', '儿童'),
        words('Healthy aging', 'Sống khỏe khi lớn tuổi', '健康老龄化'),
      ],
    ),
    question(
      312,
      AN_SINGLE,
      undefined,
      words(
        'How often may we write to you?',
        'Bạn muốn nhận tin từ chúng tôi bao lâu một lần?',
        '我们可以多久联系您一次？',
      ),
      [
        words('Once a week', 'Mỗi tuần một lần', '每周一次'),
        words('Once a month', 'Mỗi tháng một lần', '每月一次'),
        words(
          'Only when there is news about my tests',
          'Chỉ khi có tin về xét nghiệm của tôi',
          '仅在我的检测有新消息时',
        ),
      ],
    ),
  ],
});
