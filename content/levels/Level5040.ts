import { Level5040 } from "../../game/subLevelCode5/Level5040";
import { breathe, cheer, posing, shock } from "../kit/figures";
import { flat } from "../kit/flat";
import { icon, iconBody } from "../kit/icons";
import { diningRoom } from "../kit/places";
import { at, box, line, picture, shape } from "../kit/shapes";
import { crate, fridge, piggyBank } from "../kit/things";
import { dialogue, level } from "../level";
import { clickScene, sought, under } from "../scene/clickScene";
import { beast, inDepth, nearest, onBoard, onHooks } from "../scene/crowd";
import { put } from "../scene/findScene";
import { person } from "../scene/people";
import { thing } from "../scene/thing";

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
			box(-40, -24, 80, 48, "#3f8f56", 5) + box(-34, -18, 68, 36, "#c9ecc2", 3) + yuan(0, 0, 0.95, "#2f7a45"),
			1.25,
			turn,
		);
	return (
		note(38, 150, -24) +
		note(264, 148, 26) +
		note(78, 96, -58) +
		note(226, 92, 52) +
		at(12, 0, iconBody("womans-hat"), 276 / 32) +
		note(206, 206, 14)
	);
});

/** The upper edge of the table. */
const TABLE = -42;
/** One of the dolls that stand in each other, on the table. */
const doll = (size: number) => put("nesting-dolls", -58, TABLE + size * 0.47, size);

export default level(Level5040, () => ({
	row: {
		configId: 5040,
		levelName: "藏钱高手",
		title: "奶奶忘了养老钱藏在哪儿\n帮她找齐10份",
		time: 120,
		tipType: "E",
	},
	card: { at: [-20, 84], width: 740 },
	...clickScene(Level5040, {
		place: diningRoom({ without: ["cabinet"], wall: "#7fae9c" }),
		things: [
			sought("飞钱", flyingMoney, 110, 400, 78),
			onHooks(-48, 196, 232, 60, "socks", sought("洗过的钱", "yen-banknote"), "scarf", "socks"),
			onBoard(206, 372, 226, 56, "blue-book", sought("书签", "yen-banknote"), "green-book"),
			put(fridge({ open: true }), 290, 28, 150),
			under(put(fridge(), 290, 28, 150), sought("冻钱", moneyBag, 290, -40, 76)),
			under(doll(132), under(doll(100), under(doll(72), sought("套娃钱", "coin", -58, TABLE + 26, 52)))),

			under(put("dumpling", 16, TABLE + 28, 66), sought("饺子钱", "coin", 54, TABLE + 19, 44)),
			put("dumpling", 94, TABLE + 28, 66),
			inDepth(
				person(
					"popo",
					"old-woman",
					{ clothes: "frock", top: "purple" },
					{
						idle: posing(
							{ handL: [72, 42], handR: [84, 206], lean: 4, head: 6 },
							{ mouth: "wavy", watches: "right" },
						),
						happy: cheer,
					},
				)
					.at(-206, -352)
					.scaled(1.32),
				person(
					"xifu",
					"woman",
					{ clothes: "apron", top: "pink" },
					{
						idle: posing(
							{ handL: [150, 206], handR: [30, 150], lean: -6, head: -4 },
							{ face: "shocked", watches: "up left" },
						),
						amazed: shock,
					},
				)
					.at(222, -300)
					.scaled(1.2),
				beast("cat", 14, -262, 150, breathe()),
			),
			under(put(fullHat, -206, 200, 300), sought("红包", "red-envelope", -206, 196, 84), "up"),
			thing("stool", crate({ style: "wood", width: 130, height: 54 })).at(266, -332),
			put(flat(icon("thong-sandal", 84), 60), -186, -356, 84),
			under(put("running-shoe", -130, -340, 100), sought("鞋垫钱", "yen-banknote", -130, -336, 62)),
			under(
				put("mouse", -34, -322, 92),
				sought("利息", "yen-banknote", -34, -324, 60),
				put("cheese-wedge", 22, -344, 84),
			),
			under(
				put(piggyBank(), 266, -278, 124),
				sought("存钱猪", moneyBag, 266, -270, 76),
				put("hammer", 190, -330, 92),
			),
			nearest("potted-plant", "teddy-bear", "yarn", "newspaper"),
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
}));
