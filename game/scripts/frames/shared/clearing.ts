import { holds, type Node, ProgressBar, type Rect, Sprite, tween } from "../../../../engine";

/** Seconds in which a tray goes. */
const CLEARED = 0.3;
/** Seconds until the last find has come to rest in its strip, which goes then. */
const ARRIVED = 1.6;
/** Seconds for which one sees how a duel has ended. */
const READ = 0.9;
/** Pictures of what only waits to be tapped. */
const BUTTONS: readonly string[] = ["pillButton", "roundButton"];

const areaOf = ({ width, height }: Rect) => width * height;
const isTray = ({ name }: Node) => name === "tray" || name.startsWith("propScrollView");
/** A strip that only shows what has been found. */
const collects = (one: Node) =>
	one.name.startsWith("propScrollView") && !one.descendants().some((slot) => slot.listensTo(["touchend"]));
const pictureOf = (one: Node) => one.get(Sprite)?.picture?.name ?? "";

const shownIn = (level: Node, panel: Node | null) =>
	level.descendants().filter((one) => one.inPlay && one !== panel && !panel?.holdsNode(one));

/** Whether a tray or a panel of choices is there now, beside the panel's own drawer. */
export const showsTray = (level: Node, panel: Node | null): boolean =>
	shownIn(level, panel).some(
		(one) => pictureOf(one) === "tray" && one.opacity > 0 && one.parent?.opacity !== 0,
	);

/** The same for what a duel is counted by. */
export const showsScore = (level: Node, panel: Node | null): boolean => shownIn(level, panel).some(counts);

/** What the player could tap until now: a button, or the arrow of a larger area. */
const isButton = (one: Node) =>
	BUTTONS.includes(pictureOf(one)) &&
	[one, one.parent].some((it) => it?.listensTo(["touchstart", "touchend"]));

/** What a duel is counted by: hearts, and bars with the names of both sides. */
const counts = (one: Node) => pictureOf(one) === "plate of hearts" || !!one.get(ProgressBar);

/** Takes away what a won duel was counted by, when the last blow has been seen there. */
export function clearScore(level: Node, panel: Node | null): void {
	for (const one of shownIn(level, panel).filter(counts))
		tween(one).wait(READ).to(CLEARED, { opacity: 0 }).set({ active: false }).start();
}

/**
 * Takes away what has no use in a closing scene: buttons with their panels, arrows and signs, and trays with all that is left in
 * them; one that may be needed again goes only if it is empty. Gives what brings everything back.
 */
export function clearAway(level: Node, panel: Node | null, won: boolean): () => void {
	const shown = shownIn(level, panel);
	// A sign that isn't there now may come when the view moves.
	const signs = level.descendants().filter((one) => pictureOf(one) === "more");
	const buttons = shown.filter(isButton);
	const panels = buttons.flatMap(({ parent }) => (parent && pictureOf(parent) === "tray" ? [parent] : []));
	const gone = [...buttons, ...panels, ...signs];
	const trays = shown.filter(isTray);
	for (const tray of trays) {
		const box = tray.ownWorldBox();
		// A tray that has grown lies over the smaller ones that it was: only all of it tells whether it is empty.
		const hasGrown = (other: Node) =>
			other.parent === tray.parent &&
			areaOf(other.ownWorldBox()) > areaOf(box) &&
			holds(other.ownWorldBox(), tray.toWorld());
		if (!won && trays.some(hasGrown)) continue;
		const inside = tray.parent?.children.filter((one) => one.active && holds(box, one.toWorld())) ?? [];
		if (won || inside.every(({ name }) => name === "tray" || name === "slot")) gone.push(...inside);
	}
	// A scene may hide and show them as well: only what can be seen of them changes here.
	const before = new Map(gone.map((one) => [one, one.opacity]));
	for (const one of before.keys()) {
		const fading = tween(one)
			.wait(won && collects(one) ? ARRIVED : 0)
			.to(CLEARED, { opacity: 0 });
		(won ? fading.set({ active: false }) : fading).start();
	}
	return () => {
		for (const [one, opacity] of before) {
			if (!one.valid) continue;
			tween(one).to(CLEARED, { opacity }).start();
		}
	};
}
