import type { TrayItem } from "../scripts/frames/give/ItemTray";
import { right } from "../scripts/frames/give/itemTable";
import { PropBarFrame } from "../scripts/frames/give/PropBarFrame";
import { type Cues, hide, loop, meanwhile, moveTo, now, say, show } from "../scripts/frames/shared/cues";
import { shakeHead } from "../scripts/toolkit/gestures";
import type { Drop } from "../scripts/toolkit/LevelAnswers";

/** Toilets have their troubles, too: ten of them come to the plumber, one by one, and each lacks one thing. */
const CUSTOMERS = 10;
/** Where whoever has come stands. */
const BELOW = 178;
/** Whoever is so near has come. */
const ARRIVED = 40;
const NAMES = ["吸盘", "毛垫子", "卷纸", "鲜花", "手电", "礼帽", "刷子", "扳手", "一桶水", "皇冠"];

export class Level4195 extends PropBarFrame {
	protected override introWaits = false;
	protected override intro = [...comes(1)];
	protected override waits = false;
	protected override total = 0;
	override readonly inOrder = true;
	override readonly misses = 3;
	protected override forgiven = 3;
	/** Mixed, and the same each time: who plays again knows his way. */
	protected override shuffled = false;
	protected override laidOut = [1, 10, 5, 8, 7, 3, 6, 2, 4, 9].map((n) => `p${n}`);
	config = Object.fromEntries(
		NAMES.map((_, i) => i + 1).map((n) => [
			`p${n}`,
			{
				...right(n + 20, "idle2", {
					answerId: n,
					after: [
						loop(`ma_tong_${n}`, "go"),
						moveTo(`ma_tong_${n}`, 0.7, { x: 620 }),
						hide(`ma_tong_${n}`),
						...comes(n + 1),
					],
				}),
				iconName: NAMES[n - 1],
				spineName: `ma_tong_${n}`,
			},
		]),
	);
	/** Whoever gets something else says again what he misses. */
	override readonly refusals = Object.fromEntries(NAMES.map((_, i) => [`ma_tong_${i + 1}`, i + 1]));
	protected override readonly trueUntil = Object.fromEntries(NAMES.map((_, i) => [i + 1, `p${i + 1}`]));
	protected override closing = [
		loop("guan", "misses"),
		say(31),
		show("qi"),
		moveTo("qi", 0.8, { x: BELOW }),
		say(32, 33),
	];
	protected override loss = [loop("guan", "closes"), say(34)];
	/** Whoever waits says once more what he lacks. */
	protected override revive = [loop("guan", "idle"), now(() => [meanwhile(say(this.count + 1))])];
	/** Whom the last thing was held out to that nobody has taken. */
	private offeredTo = "";

	protected override notTaken(drop: Drop): void {
		this.offeredTo = drop.refuser?.name ?? "";
		super.notTaken(drop);
	}

	/** Only what is held out to the customer counts, once he has come; he shakes. */
	protected override missed(item: TrayItem, hit: boolean): void {
		const customer = this.thing(`ma_tong_${this.count + 1}`);
		if (!hit || !customer?.active || this.offeredTo !== customer.name || customer.x > BELOW + ARRIVED) return;
		shakeHead(customer);
		super.missed(item, hit);
	}
}

/** The next one comes in and says what is missing. */
function comes(n: number): Cues {
	const name = `ma_tong_${n}`;
	return n > CUSTOMERS
		? []
		: [moveTo(name, 0, { x: 620 }), show(name), moveTo(name, 0.7, { x: BELOW }), say(n)];
}
