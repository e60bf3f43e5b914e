import { Label, Node, type Point, tween } from "../../../../engine";
import { freeScreen } from "../../toolkit/freeScreen";

/** How high a word rises, how long it can be read, and how soon it is gone then. */
const [RISE, READ, FADE] = [46, 0.9, 0.35];

/** How large it is, and how far it stays from the edges of the screen. */
const [SIZE, MARGIN] = [40, 14];
const NAME = "missed";

/** What is said of something that isn't sought, in turn. */
const MISSED = ["再找找", "不是这个"];
const FOUND = "找到过啦";
let count = 0;

/** Answers a press that doesn't count, or not again, by a word over the finger. */
export const sayMissed = (root: Node, at: Point, isFound: boolean): void =>
	sayOver(root, at, isFound ? FOUND : MISSED[count++ % MISSED.length]);

const halfOf = (text = ""): number => (text.length * SIZE) / 2;

/** A word over a finger, which passes by itself. What it would lie upon is gone at once: neither could be read. */
export function sayOver(root: Node, at: Point, text: string): void {
	const word = new Node(NAME);
	word.color = 0xffffff;
	const label = word.add(Label);
	label.size = SIZE;
	label.outline = { color: 0x7a4a21, width: 8 };
	label.text = text;
	const free = freeScreen(MARGIN);
	const half = halfOf(text);
	const x = Math.max(free.x + half, Math.min(free.x + free.width - half, at.x));
	// It rises twice, and stays below the title.
	const y = Math.min(at.y, free.y + free.height - 2 * RISE - SIZE / 2);
	word.position = root.toLocal({ x, y });
	word.y += RISE;
	for (const one of root.children.filter(({ name }) => name === NAME))
		if (
			Math.abs(one.x - word.x) < halfOf(text) + halfOf(one.get(Label)?.text) &&
			Math.abs(one.y - word.y) < RISE + SIZE
		)
			one.destroy();
	root.addChild(word);
	tween(word)
		.by(0.15, { y: RISE }, "quadOut")
		.wait(READ)
		.to(FADE, { opacity: 0 })
		.call(() => word.destroy())
		.start();
}
