import type { PolicySection } from '../../../../core/content/policies';

export default [
  {
    title: 'Tessaron 如何处理投诉',
    content: '',
    image: 'policy_complaint_2_en',
    steps: [
      { title: '1. 投诉', text: '客户拨打热线、发送邮件或使用在线聊天。' },
      { title: '2. 客户服务', text: '记录投诉，并在 1 个工作日内确认。' },
      { title: '3. 调查', text: '实验室、遗传咨询师或财务部门查明情况。' },
      { title: '4. 答复', text: '客户在 7 个工作日内收到书面答复。' },
      { title: '5. 是否解决？', text: '客户告知答复是否满意。如满意，投诉即告结束。' },
      { title: '6. 管理层', text: '重新审查，并在 10 个工作日内作出决定。' },
      { title: '7. 结束', text: '落实约定的方案，并将投诉归档。' },
    ],
  },
] satisfies PolicySection[];
