import type { Survey } from '../../src/core/content/records';
import { SurveyType } from '../../src/foundation/constants/persons';
import { icon } from '../pictures';
import { type Worded, type Wording, words } from '../words';

function question(id: number, content: Wording, answers: Wording[], most = 1, least = 1) {
  return {
    id,
    content,
    answer_type: most > 1 ? SurveyType.MULTIPLE_CHOICE : SurveyType.SINGLE_CHOICE,
    available_answers: answers.map((answer, index) => ({ id: id * 10 + index, content: answer })),
    answer_result: null,
    min_required_answers: least,
    max_required_answers: most,
  };
}

export const surveys = (): Worded<Survey>[] => [
  {
    id: 41,
    name: words('Your habits', 'Thói quen của bạn', '您的习惯'),
    icon: icon('run', 'FA9939'),
    questions: [
      question(411, words('How often do you exercise?', 'Bạn tập thể dục bao lâu một lần?', '您多久锻炼一次？'), [
        words('Hardly ever', 'Hầu như không', '几乎不'),
        words('Once or twice a week', 'Một đến hai lần mỗi tuần', '每周一到两次'),
        words('Most days', 'Hầu hết các ngày', '几乎每天'),
      ]),
      question(
        412,
        words('What do you drink every day?', 'Hằng ngày bạn uống gì?', '您每天喝什么？'),
        [
          words('Coffee', 'Cà phê', '咖啡'),
          words('Tea', 'Trà', '茶'),
          words('Milk', 'Sữa', '牛奶'),
          words('Soft drinks', 'Nước ngọt', '软饮料'),
        ],
        3,
      ),
      question(413, words('How long do you sleep?', 'Bạn ngủ bao lâu?', '您睡多久？'), [
        words('Less than six hours', 'Dưới sáu tiếng', '少于六小时'),
        words('Six to eight hours', 'Sáu đến tám tiếng', '六到八小时'),
        words('More than eight hours', 'Hơn tám tiếng', '超过八小时'),
      ]),
      question(
        414,
        words(
          'Which two things would you most like to change?',
          'Hai điều nào bạn muốn thay đổi nhất?',
          '您最想改变哪两件事？',
        ),
        [
          words('Eat more vegetables', 'Ăn nhiều rau hơn', '多吃蔬菜'),
          words('Move more', 'Vận động nhiều hơn', '多运动'),
          words('Sleep longer', 'Ngủ nhiều hơn', '睡得更久'),
          words('Smoke less', 'Hút thuốc ít hơn', '少抽烟'),
          words('Worry less', 'Bớt lo lắng', '少焦虑'),
        ],
        2,
        2,
      ),
    ],
  },
  {
    id: 42,
    name: words('Your family', 'Gia đình của bạn', '您的家庭'),
    icon: icon('baby', 'ED3D7F'),
    questions: [
      question(
        421,
        words(
          'Has anybody in your family had one of these?',
          'Trong gia đình bạn có ai từng mắc bệnh nào sau đây?',
          '您的家人是否患过以下疾病？',
        ),
        [
          words('Diabetes', 'Tiểu đường', '糖尿病'),
          words('High blood pressure', 'Cao huyết áp', '高血压'),
          words('Cancer', 'Ung thư', '癌症'),
          words('None of these', 'Không có', '都没有'),
        ],
        3,
      ),
    ],
  },
];
