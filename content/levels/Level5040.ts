import { Level5040 } from "../../game/subLevelCode5/Level5040";
import { cheer, handsOn, posing, shock } from "../kit/figures";
import { flat } from "../kit/flat";
import { icon, iconBody } from "../kit/icons";
import { diningRoom } from "../kit/places";
import { at, box, line, picture, shape } from "../kit/shapes";
import { crate, cupboard, fridge, piggyBank } from "../kit/things";
import { dialogue, level } from "../level";
import { clickScene, sought, under } from "../scene/clickScene";
import { inDepth, nearest, onBoard, onHooks } from "../scene/crowd";
import { put } from "../scene/findScene";
import { person } from "../scene/people";
import { thing } from "../scene/thing";

export default level(Level5040, () => {
	/** Her savings are all in yuan. */
	const yuan = (x: number, y: number, size: number, color: string) =>
		at(x, y, line("M-10 -14L0 -2L10 -14M0 -2V14M-9 1H9M-9 8H9", color, 4), size);

	const moneyBag = picture(
		"money bag",
		100,
		100,
		() =>
			shape("M34 6Q50 14 66 6L60 28H40z", "#d9a15a") +
			shape("M40 30H60Q92 54 88 80Q84 96 50 96T12 80Q8 54 40 30z", "#e8b56c") +
			line("M37 30H63", "#a8643c", 8) +
			yuan(50, 64, 1.3, "#8a4b20"),
	);

	const flyingMoney = picture(
		"flying money",
		130,
		90,
		() =>
			shape(
				"M40 40Q10 44 2 12Q22 22 26 10Q40 18 52 30zM90 40Q120 44 128 12Q108 22 104 10Q90 18 78 30z",
				"#8fc4ee",
			) +
			at(65, 50, box(-38, -22, 76, 44, "#5fae6f", 5) + box(-31, -16, 62, 32, "#c9ecc2", 3), 1, -6) +
			yuan(65, 50, 0.9, "#2f7a45"),
	);

	/** Her hat is so full that some of it looks out; all but she can see it. */
	const fullHat = picture("hat full of money", 300, 300, () => {
		const note = (x: number, y: number, turn: number) =>
			at(
				x,
				y,
				box(-40, -24, 80, 48, "#d8323c", 5) +
					box(-40, -24, 22, 48, "#f0606a", 5) +
					yuan(8, 0, 0.95, "#ffd66b"),
				1.25,
				turn,
			);
		return (
			note(62, 150, -24) +
			note(238, 148, 26) +
			note(78, 96, -58) +
			note(226, 92, 52) +
			at(12, 0, iconBody("womans-hat"), 276 / 32) +
			note(206, 206, 14)
		);
	});

	/** The upper edge of the dresser. */
	const TOP = -66;
	/** One of the dolls that stand in each other, on the dresser. */
	const doll = (size: number) => put("nesting-dolls", -316, TOP + size * 0.47, size);

	/** Stooped over the drawer, with both hands in it: the hat stays where it is. */
	const rummaging = (looks: Parameters<typeof posing>[1]) =>
		handsOn(posing({ lean: 11, head: 4, crouch: 10 }, looks), { left: [-158, -140], right: [-120, -150] });

	return {
		row: {
			configId: 5040,
			levelName: "藏钱高手",
			title: "奶奶忘了养老钱藏在哪儿\n帮她找齐10份",
			time: 120,
			tipType: "E",
		},
		card: { at: [-20, 84], width: 740 },
		...clickScene(Level5040, {
			place: diningRoom({ without: ["cabinet", "table", "window"], wall: "#bfdccb" }),
			things: [
				sought("飞钱", flyingMoney, 110, 400, 84),
				onHooks(-356, -96, 262, 66, "socks", sought("洗过的钱", "yen-banknote"), "scarf"),
				onBoard(200, 372, 250, 62, "blue-book", sought("书签", "yen-banknote"), "green-book"),
				put(fridge({ open: true }), 296, 28, 150),
				under(put(fridge(), 296, 28, 150), sought("冻钱", moneyBag, 328, -28, 76)),
				// She turns out the drawer, and doesn't think of what is on her head.
				thing("dresser", cupboard({ width: 290, height: 270, drawers: true, open: true })).at(
					-226,
					TOP - 135,
				),
				put("scarf", -290, -170, 100),
				put("socks", -196, -158, 84),
				under(doll(132), under(doll(100), under(doll(72), sought("套娃钱", "coin", -316, TOP + 26, 52)))),
				under(put("dumpling", -240, TOP + 28, 68), sought("饺子钱", "coin", -204, TOP + 19, 44)),
				put("dumpling", -170, TOP + 28, 68),
				inDepth(
					person(
						"popo",
						"old-woman",
						{ clothes: "tunic", top: "purple" },
						{
							idle: rummaging({ mouth: "wavy", watches: "down left" }),
							happy: rummaging({ mouth: "grin", watches: "down left" }),
							cheers: cheer,
						},
					)
						.at(10, -366)
						.scaled(1.3),
					person(
						"xifu",
						"woman",
						{ clothes: "apron", top: "pink" },
						{
							idle: posing(
								{ handL: [150, 216], handR: [30, 150], lean: -4, head: -4 },
								{ face: "shocked", watches: "left" },
							),
							amazed: shock,
						},
					)
						.at(226, -320)
						.scaled(1.2),
				),
				under(put(fullHat, -76, 150, 280, -11), sought("红包", "red-envelope", -76, 140, 84), "up"),
				put(flat(icon("thong-sandal", 84), 60), 96, -340, 84),
				under(put("running-shoe", 150, -324, 100), sought("鞋垫钱", "yen-banknote", 150, -320, 62)),
				under(
					put("mouse", -246, -316, 100),
					sought("利息", "yen-banknote", -246, -318, 60),
					put("cheese-wedge", -172, -334, 84),
				),
				thing("stool", crate({ style: "wood", width: 130, height: 54 })).at(300, -340),
				under(
					put(piggyBank(), 300, -286, 124),
					sought("存钱猪", moneyBag, 300, -278, 76),
					put("hammer", 228, -334, 92),
				),
				nearest("potted-plant", "teddy-bear", "yarn"),
			],
			tells: {
				飞钱: ["有份钱自己飞到了吊灯边", "怪不得我存不住，它会飞！"],
				洗过的钱: ["晾衣架上，有一件不是衣服", "只是洗了洗，可不能叫洗钱啊！"],
				书签: ["架子上两本书夹着什么？", "我说那本书怎么越看越有钱途！"],
				冻钱: ["有份钱一直喊冷", "听说钱要冻结，我就冻上了。"],
				套娃钱: ["娃娃肚里有娃娃，最小的肚里呢？", "一层套一层，银行都没我严！"],
				饺子钱: ["盘子里有个饺子露了馅", "吃到硬币有福气！可惜是前年包的。"],
				红包: ["奶奶总觉得头上沉甸甸的", "我说怎么总觉得压力大！"],
				鞋垫钱: ["哪只鞋走起路来沙沙响？", "这可是我脚踏实地攒的！……有点味儿。"],
				利息: ["老鼠守着宝贝，什么请得动它？", "原来它是我的理财经理！还涨了利息。"],
				存钱猪: ["小猪肚里有响声，得请个硬家伙", "老伙计，委屈你了！明年还找你。"],
			},
			teller: ["popo", "oldWoman"],
			speech: dialogue(
				{ popo: "oldWoman" },
				["popo", "我的钱藏得可好了……好到我也找不着。"],
				["popo", "都齐了！明天换个地方，\n你们再来陪我找！"],
			),
		}),
	};
});
