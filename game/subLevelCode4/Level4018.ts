import { ItemTableFrame } from "../scripts/frames/give/ItemTableFrame";
import { itemTable, remark, right } from "../scripts/frames/give/itemTable";
import { hide, loop, meanwhile, moveTo, say, show } from "../scripts/frames/shared/cues";

/** Ten men tell a woman ten lies, and each is found out by something small. */
export class Level4018 extends ItemTableFrame {
	protected override keeps = true;
	override line = [
		"paidui1",
		"paidui2",
		"paidui3",
		"paidui4",
		"paidui5",
		"paidui6",
		"paidui7",
		"paidui8",
		"paidui9",
		"xizhuangnan",
	];
	override readonly refusals = { "10zhaopian>paidui2": 33, "9shuipen>paidui6": 31, ">": 16 };
	config = itemTable("", {
		"2siwa": right(2, "out", { from: { figure: "paidui1", wears: "siwa" } }),
		"3shouzhi": right(12, "out", this.turnOf(2)),
		"4jiu": right(3, "glad", this.turnOf(3)),
		"5haibao": right(4, "glad", this.turnOf(4)),
		"6shouji": right(5, "out", this.turnOf(5)),
		paidui6: right(6, "out", { ...this.turnOf(6), skin: "idle4018_7" }),
		"8hefan": right(7, "glad", this.turnOf(7)),
		"9shuipen": right(8, "out", { ...this.turnOf(8), skin: "idle4018_9" }),
		"10zhaopian": right(9, "out", this.turnOf(9)),
		"12gongzitiao": right(11, "out", this.turnOf(10)),
		// They talk themselves out of what is seen: it takes a proof.
		paidui8: remark(32, this.turnOf(8)),
		paidui9: remark(34, this.turnOf(9)),
	});
	protected override intro = [say(1), meanwhile(say(21))];
	protected override closing = [
		say(13),
		show("mao"),
		say(14),
		hide("mao", "haze", "nearer haze"),
		moveTo("meipo", 0.4, { x: -190 }),
		moveTo("nvzhu", 0.4, { x: 80 }),
		loop("nvzhu", "takes"),
		say(15),
	];

	/** Each thing is meant for one of them. */
	private turnOf(place: number) {
		return { needs: place - 1 };
	}

	/** The next one steps up, and boasts. */
	protected override between() {
		return [meanwhile(say(21 + this.count))];
	}
}
