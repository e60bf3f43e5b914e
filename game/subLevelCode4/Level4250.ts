import { ItemTableFrame } from "../scripts/frames/give/ItemTableFrame";
import { type ItemTableEntry, itemTable, losing, remark, right } from "../scripts/frames/give/itemTable";
import type { LineUp } from "../scripts/frames/give/lineUp";
import {
	type Cues,
	hide,
	loop,
	moveBy,
	moveTo,
	now,
	offGround,
	saying,
	show,
	together,
} from "../scripts/frames/shared/cues";

const LADIES = 8;

/** Eight ladies wait in line to marry a hermit, who would rather go on living with his panda. */
export class Level4250 extends ItemTableFrame {
	protected override keeps = true;
	protected override speakers = { nan: ["answers", "idle"] } as const;
	override line = Array.from({ length: LADIES }, (_, i) => `${i + 1}`);
	override readonly refusals = {
		nan: 20,
		"yifu>": 21,
		"caidao>": 23,
		"caidao>nan": 23,
		"dasuan>nan": 24,
		panda: 28,
		"caidao>panda": 23,
	};
	config = itemTable("", {
		huaxiang: right(2, "idle4250_2", { reply: 3 }),
		renshengguo: right(4, "4250_3", { reply: 5 }),
		wan: right(6, "idle4250_4", { reply: 7 }),
		xiannv: right(8, "idle4250_5", { reply: 9 }),
		xiandan: right(10, "idle4250_6_2", { appears: ["yun"], before: [now(() => this.liftsOff())] }),
		niu: right(11, "4250_7", { reply: 12, after: [show("cao")] }),
		luwei: right(13, "idle4250_8"),
		xiongmao: right(14, "idle4250_9", { appears: ["caidao"], reply: 15 }),
		yifu: losing(16, "idle4250_10", {
			warns: 26,
			spineName: "nan",
			skin: "yifu",
			appears: ["xiandan"],
			until: LADIES,
		}),
		dasuan: losing(17, "idle4250_11", {
			warns: 22,
			after: [saying("nan", "idle4250_11", 18), loop("nan", "idle4250_11")],
		}),
		yun: { answerId: 0, after: [moveBy("Touch/xiandan", 0.5, { y: -560 })] },
		caidao: { spineName: "nan", answerId: 0, skin: "diaomao", before: [hide("zhuzi", "panda")], speakId: 27 },
		// It sits on him, but isn't him.
		"yifu>panda": remark(29),
		panda: remark(28),
		zhuzi: remark(30),
	});
	/** The last of them would rather fly. */
	protected override readonly asksFor = { yun: 25 };
	protected override closing = [
		hide("Touch/yifu"),
		together(
			[moveTo("nan", 0.6, { x: 110 })],
			[now(() => [moveTo(this.rival, 0.6, { x: -150, y: -345, scale: 0.84 })])],
		),
		saying("nan", "idle4250_12", 19),
		loop("nan", "idle4250_12"),
	];
	protected override revive = [];
	/** Who has taken the panda along. */
	private rival = "";

	/** Whoever has taken the pill leaves no shadow on the ground. */
	private liftsOff(): Cues {
		// The line has moved up by then.
		return [offGround(`${LADIES - this.line.length}`)];
	}

	/** One of them flies away, one prefers the ox, and one the panda. */
	protected override leaves({ answerId }: ItemTableEntry): LineUp {
		const { xiandan, niu, xiongmao } = this.config;
		if (answerId === xiandan.answerId)
			return {
				to: { x: 95, y: 255, scaleX: 0.4, scaleY: 0.4 },
				goes: "idle4250_6_2",
				comes: "walks",
				stays: "idle4250_6_2",
			};
		if (answerId === xiongmao.answerId) {
			this.rival = `${LADIES - this.line.length}`;
			return {
				to: { x: -322, y: -345, scaleX: 0.66, scaleY: 0.66 },
				goes: "walks",
				comes: "walks",
				stays: "has panda",
			};
		}
		if (answerId !== niu.answerId) return { to: { x: 520, y: -345 }, goes: "leaves", comes: "walks" };
		return {
			to: { x: 318, y: -336, scaleX: 0.66, scaleY: 0.66 },
			goes: "walks",
			comes: "walks",
			stays: "idle4250_7",
			inFront: true,
		};
	}
}
