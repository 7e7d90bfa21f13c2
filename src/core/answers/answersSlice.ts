import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import type { Id } from '../../foundation/id';
import { actionUpdateUserProfile } from '../account/userProfileSlice';
import { actionClearData } from '../store/sharedActions';
import type { AnswerPost } from './records';

type Posts = Record<string, AnswerPost>;

/** Until the profile tells who has signed in. */
const UNKNOWN = '';

/** Answers that people have given and the service has not confirmed. They outlast the process. */
interface AnswersState {
  /** The signed-in user. */
  owner: Id;
  /** By owner, each under its key. Those of users who have left wait for their own user, and nobody else sees them. */
  kept: Record<Id, Posts>;
}

const initialState: AnswersState = { owner: UNKNOWN, kept: {} };

const answersSlice = createSlice({
  name: 'answers',
  initialState,
  reducers: {
    answerKept: ({ owner, kept }, { payload }: PayloadAction<{ key: string; post: AnswerPost }>) => {
      kept[owner] = { ...kept[owner], [payload.key]: payload.post };
    },
    answerSettled: ({ owner, kept }, { payload: key }: PayloadAction<string>) => {
      delete kept[owner]?.[key];
    },
  },
  extraReducers: (builder) =>
    builder
      .addCase(actionUpdateUserProfile, (state, { payload: { id } }) => {
        if (!id || id === state.owner) return;
        const { [UNKNOWN]: given, ...kept } = state.kept;
        state.kept = given ? { ...kept, [id]: { ...kept[id], ...given } } : kept;
        state.owner = id;
      })
      .addCase(actionClearData, (state) => {
        delete state.kept[UNKNOWN];
        state.owner = UNKNOWN;
      }),
});

/** The signed-in user's own. */
export const unsentOf = ({ owner, kept }: AnswersState): Posts => kept[owner] ?? {};

export const { answerKept, answerSettled } = answersSlice.actions;
export default answersSlice.reducer;
