import { ItemTableFrame } from "../scripts/frames/give/ItemTableFrame";
import { does, following, itemTable, losing, right } from "../scripts/frames/give/itemTable";
import { hide, loop, moveBy, say, show, sound, wait } from "../scripts/frames/shared/cues";

/** She eats hot pot alone, and six hungry neighbours look in from all sides. */
export class Level4254 extends ItemTableFrame {
	protected total = 7;
	config = itemTable("", {
		tizi: right(2, "idle3", { spineName: "nan4", rest: "idle3" }),
		zhizhu: right(3, "idle3", { spineName: "nan2", rest: "idle3" }),
		siwa: right(4, "idle3", { spineName: "nan1", rest: "idle3" }),
		xiangjiaopi: right(5, "idle3", { spineName: "nan5", rest: "idle3" }),
		lajiao: right(6, "idle3", { spineName: "nan6", rest: "idle3", appears: ["xiangjiaopi"] }),
		gou: right(7, "idle3", { spineName: "nan3", effID: 12, rest: "idle3" }),
		fenbi: right(10, "idle4", { spineName: "nv" }),
		cai: does(moveBy("cai", 0.3, { x: -90 })),
		yaoshi: {
			answerId: 0,
			speakId: 14,
			spineName: "nv",
			appears: ["cai"],
			before: [sound("door"), hide("Touch/dianzuan")],
		},
		chuizi: losing(8, "idle5", { spineName: "nv" }),
		dianzuan: losing(9, "idle6", { spineName: "nv" }),
	});
	protected closing = [hide("shrimp"), show("full dog"), loop("nv", "idle7"), say(11), wait(1.2)];
	protected loss = [say(13), wait(1)];
	protected follows = [following(6, hide("Touch/chuizi"))];
}
