/** In place of the toolkit's hook that follows the mouse over each button, with five listeners: no button of ours asks. */
export default function useHover() {}
