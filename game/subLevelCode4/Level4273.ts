import { ItemTableFrame } from "../scripts/frames/give/ItemTableFrame";
import { type ItemTableEntry, itemTable, right } from "../scripts/frames/give/itemTable";
import {
	hide,
	loop,
	moveAll,
	moveTo,
	now,
	say,
	show,
	takeOff,
	wait,
	wear,
} from "../scripts/frames/shared/cues";
import { ArrayUtil } from "../scripts/utils/ArrayUtil";

const LADIES = Array.from({ length: 9 }, (_, i) => `nv${i}`);

/** An emperor seeks one lady among nine. With each thing another one shows that she isn't the one, and goes. */
export class Level4273 extends ItemTableFrame {
	/** In which order they go: any of them may be the last. */
	private readonly leaving = ArrayUtil.randomDaLuan(LADIES);
	override readonly refusals = Object.fromEntries(["nan", ...LADIES].map((name) => [name, 14]));
	config = itemTable("nan", {
		mao: this.tests(2, undefined, "fears", { begins: [show("cat")] }),
		bailing: this.tests(3, "sings"),
		qiuqian: this.tests(4, "swings", "dizzy"),
		zhijia: this.tests(5, "scratches", "hides"),
		yifu: this.tests(6, "turns", "squeezes", { appears: ["waitao"] }),
		dizi: this.tests(7, "dances", "trips"),
		xiangnang: this.tests(8, "adores"),
		shoupa: this.tests(9, "waves", "sneezes", { appears: ["yifu"] }),
		waitao: { answerId: 0, speakId: 13, before: LADIES.map((name) => wear(name, "waitao")) },
	});
	protected override closing = [
		now(() => {
			const last = this.leaving[8];
			return [
				moveAll(0.8, { [last]: { x: 140, y: -300, scale: 1.05 }, nan: { x: -130 } }),
				loop("nan", "4273_10"),
				say(10),
				loop(last, "asks"),
				say(11),
				loop("nan", "shocked"),
			];
		}),
	];

	/** In their coats nothing can be seen of them. */
	private get areHidden(): boolean {
		return this.given.has("waitao") && !this.given.has("yifu");
	}

	/** Till then nothing but the dress is worth a hint. */
	override canFollow(step: number): boolean {
		return this.areHidden ? step === this.config.yifu.answerId : super.canFollow(step);
	}

	/** They do what a lady does, but for one: she does something else, or nothing. */
	private tests(line: number, ladies?: string, other?: string, more: ItemTableEntry = {}): ItemTableEntry {
		const reacts = now(() => {
			const seen = line === 6 ? LADIES.map((name) => takeOff(name, "waitao")) : [];
			const leaver = this.leaving[this.count - 1];
			const does = (name: string) => (name === leaver ? other : ladies);
			return [
				...seen,
				...LADIES.flatMap((name) => {
					const motion = does(name);
					return motion ? [loop(name, motion)] : [];
				}),
				wait(line === 4 ? 3 : 1),
			];
		});
		const goes = now(() => {
			const leaver = this.leaving[this.count - 1];
			return [
				hide("cat"),
				loop(leaver, "walk"),
				moveTo(leaver, 0.8, { x: -600 }),
				hide(leaver),
				this.rest(...LADIES),
			];
		});
		return right(line, `4273_${line}`, {
			...more,
			begins: [...(more.begins ?? []), reacts],
			after: [goes],
			when: () => line === 6 || !this.areHidden,
		});
	}
}
