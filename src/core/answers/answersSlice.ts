import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import { actionUpdateUserProfile } from '../account/userProfileSlice';
import type { Id } from '../request/types';
import { actionClearData } from '../store/sharedActions';
import type { AnswerPost } from './records';

type Posts = Record<string, AnswerPost>;

/** Answers that people have given and the service has not confirmed, each under its key. They outlast the process. */
export interface AnswersState {
  unsent: Posts;
  /** Whose they are: the signed-in user, once the profile is known. */
  owner: Id | null;
  /** Those of users who had to sign in again, or have left: they wait for their own user, and nobody else sees them. */
  leftBy: Record<Id, Posts>;
}

const initialState: AnswersState = { unsent: {}, owner: null, leftBy: {} };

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
  extraReducers: (builder) =>
    builder
      .addCase(actionUpdateUserProfile, (state, { payload: { id } }) => {
        if (!id || id === state.owner) return;
        state.owner = id;
        state.unsent = { ...state.leftBy[id], ...state.unsent };
        delete state.leftBy[id];
      })
      .addCase(actionClearData, (state) => {
        if (state.owner && Object.keys(state.unsent).length) state.leftBy[state.owner] = state.unsent;
        state.unsent = {};
        state.owner = null;
      }),
});

export const { answerKept, answerSettled } = answersSlice.actions;
export default answersSlice.reducer;
