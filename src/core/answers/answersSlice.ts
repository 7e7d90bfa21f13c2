import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import { actionClearData } from '../store/sharedActions';
import type { AnswerPost } from './records';

/** Answers that people have given and the service has not confirmed, each under its key. They outlast the process. */
export interface AnswersState {
  unsent: Record<string, AnswerPost>;
}

const initialState: AnswersState = { unsent: {} };

const answersSlice = createSlice({
  name: 'answers',
  initialState,
  reducers: {
    answerKept: ({ unsent }, { payload }: PayloadAction<{ key: string; post: AnswerPost }>) => {
      unsent[payload.key] = payload.post;
    },
    answerSettled: ({ unsent }, { payload: key }: PayloadAction<string>) => {
      delete unsent[key];
    },
  },
  extraReducers: (builder) => builder.addCase(actionClearData, () => initialState),
});

export const { answerKept, answerSettled } = answersSlice.actions;
export default answersSlice.reducer;
