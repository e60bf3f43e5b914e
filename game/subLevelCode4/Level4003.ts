import { ItemTableFrame } from "../scripts/frames/give/ItemTableFrame";
import { type ItemTableEntry, itemTable, right } from "../scripts/frames/give/itemTable";
import {
	type Cues,
	closeView,
	hear,
	hide,
	loop,
	meanwhile,
	moveBy,
	moveTo,
	now,
	openView,
	run,
	say,
	show,
	sound,
	turn,
	wait,
	write,
} from "../scripts/frames/shared/cues";

/** The number of the flat opens the toolbox. */
export const CODE_4003 = "808";

/** A woman is locked out, water comes from under her door, and the door has six locks. */
export class Level4003 extends ItemTableFrame {
	protected override waits = false;
	protected override total = 0;
	/** What the wheels of the toolbox show. */
	private readonly digits = [0, 0, 0];
	override readonly refusals = { "jiaodaiTiao>girl": 21, "jiao_dai>men": 22, "jiaodaiTiao>men": 22 };
	config = itemTable("girl", {
		fu_zi: this.unlocks(1, 9),
		luo_si_dao: this.unlocks(2, 2, { appears: ["code"], notYet: 18, waits: true }),
		jiaodaiTiao: this.unlocks(3, 13, { appears: ["jiao_dai"] }),
		shou_ji: this.unlocks(4, 3),
		ren_lian: this.unlocks(5, 4),
		zang_lang: right(8, "screams", { appears: ["ren_lian"], begins: [sound("scream")] }),
		girl: { answerId: 0, stays: true, before: [now(() => [say(this.count < 5 ? 5 : 6)])] },
		dian: this.tells(17),
		shui_fa: this.tells(19),
		lock1: this.tells(31, 0),
		lock2: this.tells(32, 1),
		lock3: this.tells(33, 2),
		lock4: this.tells(34, 3),
		lock5: this.tells(35, 4),
		lock6: this.tells(36, 5),
		jiao_dai: { answerId: 0, needs: 2, notYet: 15, appears: ["code"], speakId: 14, spineAnim: "glad" },
		gong_ju_xiang: {
			answerId: 0,
			stays: true,
			when: () => !this.given.has("code"),
			before: [openView("mi_ma")],
		},
		mimaClose: { answerId: 0, stays: true, before: [closeView("mi_ma")] },
		mima1: this.dial(0),
		mima2: this.dial(1),
		mima3: this.dial(2),
	});
	protected override closing = [
		hide("lock6", "pen_shui"),
		turn("men"),
		show("lang"),
		// It has gone down.
		hide("gong_ju_xiang"),
		meanwhile(moveTo("girl", 0.6, { x: 240 })),
		sound("splash"),
		loop("girl", "wet"),
		say(7),
		turn("dian"),
		moveTo("dian", 0.6, { x: -150, y: -385, angle: 10 }),
		show("yaoshi"),
		say(16),
	];

	/** Whoever presses what a hand can't open hears why not: of the locks, the one whose turn it is. */
	private tells(speakId: number, needs = 0): ItemTableEntry {
		return { answerId: 0, stays: true, speakId, needs, notYet: 15 };
	}

	/** Something for the lock whose turn it is: it is seen at work there. */
	private unlocks(lock: number, line: number, more: ItemTableEntry = {}): ItemTableEntry {
		const used = `tool${lock}`;
		return right(line, "glad", {
			needs: lock - 1,
			notYet: 15,
			waits: 0.8,
			begins: [sound("yes")],
			before: [
				show(used),
				...(lock === 1 ? [hear(20)] : []),
				moveBy(used, 0.25, { angle: -35 }),
				moveBy(used, 0.25, { angle: 35 }),
				hide(used, `lock${lock}`),
			],
			...more,
		});
	}

	/** A wheel of the lock: each tap turns it on by one. */
	private dial(place: number): ItemTableEntry {
		return {
			answerId: 0,
			stays: true,
			when: () => !this.given.has("code"),
			before: [now(() => this.turnWheel(place))],
		};
	}

	private turnWheel(place: number): Cues {
		this.digits[place] = (this.digits[place] + 1) % 10;
		const turned = write(`mima${place + 1}/num`, `${this.digits[place]}`);
		if (this.digits.join("") !== CODE_4003) return [turned, sound("tick")];
		return [
			turned,
			sound("yes"),
			wait(0.5),
			closeView("mi_ma"),
			turn("gong_ju_xiang"),
			run(() => this.happened("code")),
		];
	}
}
