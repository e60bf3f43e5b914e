import { ItemTableFrame } from "../scripts/frames/give/ItemTableFrame";
import { itemTable, losing, right } from "../scripts/frames/give/itemTable";
import { type Cues, hide, loop, moveTo, now, once, say, show, turn } from "../scripts/frames/shared/cues";

/** Beside her, where he sees whatever she does. */
export const HIS_PLACE = 188;

/** A consort has a cup of milk tea that the emperor must not see. Each time he is gone she takes a sip. */
export class Level4258 extends ItemTableFrame {
	protected override progress = "naicha";
	protected override soundsFirst = true;
	override readonly refusals = { huanhuan: 20, "yanzhao>huanhuan": 21 };
	protected override readonly asksFor = { kaiguan: 23, zhenhuan: 24 };
	config = itemTable("huangshang", {
		chatou: right(3, "4258_4", { before: [turn("dian_nao")] }),
		kongtiao: right(4, "4258_5", { effID: 15 }),
		zhong: right(5, "4258_6"),
		kaiguan: right(6, "4258_7", { before: [show("hei")] }),
		men: right(7, "4258_8_1", { before: [show("gate")] }),
		// Whoever is on it has heard him.
		paizi: right(8, "4258_9", { before: [show("feizi")], after: [hide("feizi")] }),
		fancai: right(9, "4258_10"),
		zouzhe: right(10, "4258_11"),
		zhenhuan: right(11, "4258_12", { spineName: "huanhuan", effID: 18, before: [hide("naicha")] }),
		yingxiang: right(12, "4258_13", { effID: 16 }),
		// Blindfolded he smells it.
		yanzhao: losing(13, "4258_14", { warns: 21 }),
	});
	protected override closing = [
		...this.between(),
		hide("naicha", "left lantern", "right lantern"),
		loop("huanhuan", "4258_15"),
		say(14),
		loop("huanhuan", "caught"),
		show("pearl"),
		loop("huangshang", "4258_15"),
		say(17),
	];
	protected override loss = [
		hide("naicha"),
		loop("huangshang", "drinks"),
		loop("huanhuan", "robbed"),
		say(19),
	];
	protected override revive = [];

	/** She drinks while he is out of the room, or has eyes for nothing but his own dance. */
	protected override between(): Cues {
		return [
			now(() => {
				const dances = [...this.given].at(-1) === "yingxiang";
				return dances
					? [loop("huangshang", "4258_13"), ...this.sips()]
					: [...this.goes(), ...this.sips(), ...this.comesBack()];
			}),
			this.rest("huangshang"),
		];
	}

	private sips(): Cues {
		return [
			hide("naicha"),
			once("huanhuan", "sips"),
			this.rest("huanhuan"),
			show("naicha"),
			hide("hei"),
			say(2),
		];
	}

	private goes(): Cues {
		return [loop("huangshang", "goes"), moveTo("huangshang", 0.7, { x: 640 })];
	}

	private comesBack(): Cues {
		return [loop("huangshang", "comes"), moveTo("huangshang", 0.7, { x: HIS_PLACE })];
	}
}
