import { type ItemTableEntry, itemTable, remark, right } from "../scripts/frames/give/itemTable";
import { StepTableFrame } from "../scripts/frames/give/StepTableFrame";
import {
	type Cue,
	type Cues,
	hide,
	loop,
	moveBy,
	moveOnto,
	moveTo,
	now,
	once,
	say,
	show,
	sound,
	start,
	turn,
} from "../scripts/frames/shared/cues";

/** What is greasy. */
const SURFACES = ["di_ban", "you_yan_ji", "zao_tai"];

/** She has a new shirt on: dirty work waits for the apron. */
const inApron = { needs: ["weiqun"], notYet: 21 };

/** Mother will call in ten minutes, and wants to see the kitchen. */
export class Level4108 extends StepTableFrame {
	config = itemTable("nv", {
		shouji: right(2, undefined, {
			begins: [show("gong_ren"), once("gong_ren", "4108_2"), turn("chu_gui"), hide("gong_ren")],
		}),
		chu_gui: remark(22, { when: () => !this.given.has("shouji") }),
		weiqun: right(3, "4108_3", { skin: "weiqun" }),
		xiangjiao: right(4, "4108_3", { begins: [show("xiang_jiao")] }),
		keleguan: right(14, "4108_3", { begins: [show("ke_le_guan")] }),
		tiaoliao: right(5, undefined, { begins: [turn("tiaoliao")] }),
		panzi: this.washesUp(),
		"qingjie>panzi": this.washesUp(6),
		"bu>panzi": this.washesUp(6),
		"qingjie>di_ban": this.lathers("di_ban"),
		"qingjie>you_yan_ji": this.lathers("you_yan_ji"),
		"qingjie>zao_tai": this.lathers("zao_tai"),
		"bu>di_ban": this.wipes("di_ban", 15),
		"bu>you_yan_ji": this.wipes("you_yan_ji", 16),
		"bu>zao_tai": this.wipes("zao_tai", 17),
		chaunglian: right(7, undefined, { begins: [turn("chaunglian")] }),
		zhizhuwang: right(8, "4108_12", { ...inApron, before: [hide("zhi_zhu_wang")] }),
		mobu: right(9, undefined, {
			begins: [turn("mobu")],
			appears: ["bu>di_ban", "bu>you_yan_ji", "bu>zao_tai"],
		}),
		mieshu: right(18, undefined, { begins: [start("lao_shu", "4108_14")] }),
	});
	override readonly refusals = {
		"zhizhuwang>di_ban": 23,
		"zhizhuwang>you_yan_ji": 28,
		"zhizhuwang>zao_tai": 29,
		"zhizhuwang>lao_shu": 24,
		chaunglian: 25,
		tiaoliao: 26,
	};
	protected override readonly trueUntil = {
		23: "bu>di_ban",
		26: "tiaoliao",
		28: "bu>you_yan_ji",
		29: "bu>zao_tai",
	};
	/** It hangs on the wall by itself when everything else shines. */
	protected override readonly asksFor = { mobu: 27 };
	protected override closing = [
		show("ma_ma"),
		moveTo("nv", 0.4, { x: 236 }),
		loop("nv", "4108_15"),
		say(10),
		loop("nv", "4108_16"),
		say(19),
	];

	/** A tool has done its three places: the dishes need none. */
	private spent(tool: string): Cue {
		const isDone = () => SURFACES.every((what) => this.given.has(`${tool}>${what}`));
		return now(() => (isDone() ? [hide(`Touch/${tool}`)] : []));
	}

	/** By hand, with the bottle or with the cloth, which others may still need. */
	private washesUp(answerId?: number): ItemTableEntry {
		return right(6, "4108_7", {
			...inApron,
			spineName: "nv",
			answerId,
			either: true,
			stays: true,
			before: [turn("panzi")],
		});
	}

	private lathers(what: string): ItemTableEntry {
		return {
			...inApron,
			answerId: 0,
			spineName: what,
			stays: true,
			begins: [this.spent("qingjie"), sound("spray"), loop(what, "idle2")],
		};
	}

	/** The cloth goes to and fro over it. */
	private rubs(what: string): Cues {
		const to = (x: number, y = 0) => moveBy("rag", 0.14, { x, y });
		return [
			moveOnto("rag", what, 0),
			moveBy("rag", 0, { y: 50 }),
			show("rag"),
			to(70),
			to(-140, 15),
			to(120),
			hide("rag"),
		];
	}

	private wipes(what: string, line: number): ItemTableEntry {
		return right(line, "4108_3", {
			spineName: "nv",
			stays: true,
			needs: [`qingjie>${what}`],
			notYet: 20,
			begins: [this.spent("bu")],
			before: [...this.rubs(what), loop(what, "idle3")],
		});
	}
}
