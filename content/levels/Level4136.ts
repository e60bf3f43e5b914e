import { Level4136, MEALS_4136 } from "../../game/subLevelCode4/Level4136";
import { breathe, cheer, dance, rage, sweat, wave, wider } from "../kit/figures";
import { icon } from "../kit/icons";
import { restaurant } from "../kit/places";
import { dialogue, level } from "../level";
import { doorPictures, doorScene } from "../scene/doorScene";
import { person } from "../scene/people";
import { bubble, stage } from "../scene/stage";

const eater = () =>
	person(
		"nv",
		"woman-curly-hair",
		{ clothes: "tunic", top: "pink", pattern: "dots" },
		{
			idle: wider(0.1, breathe()),
			thin_1: wider(0.06, breathe({ look: { top: "orange" } })),
			thin_2: wave({ look: { clothes: "tshirt", top: "mint" } }),
			thin_3: wider(-0.06, dance({ look: { clothes: "sporty", top: "sky" } })),
			thin_4: wider(-0.06, cheer({ look: { clothes: "gown", top: "red", trim: "gold" } })),
			fat_1: wider(0.2, sweat()),
			fat_2: wider(0.32, rage()),
		},
	).scaled(0.8);

export default level(Level4136, () => ({
	row: {
		configId: 4136,
		levelName: "十二顿饭",
		title: "离舞会还有十二顿饭！\n左边还是右边？挑健康的",
		time: 180,
		tipType: "F",
		lists: ["变身改造"],
	},
	card: { at: [0, -140], width: 740, after: 9.5 },
	...stage({
		place: restaurant({ only: ["lanterns", "window", "picture"] }),
		things: doorScene(Level4136, { hero: eater(), seconds: 5 }),
		bubbles: [bubble("nv", -24, -115)],
	}),
	pictures: doorPictures("Img/food", MEALS_4136, [
		[icon("broccoli"), icon("hamburger")],
		[icon("red-apple"), icon("doughnut")],
		[icon("carrot"), icon("french-fries")],
		[icon("green-salad"), icon("pizza")],
		[icon("glass-of-milk"), icon("bubble-tea")],
		[icon("fish"), icon("hot-dog")],
		[icon("pear"), icon("cupcake")],
		[icon("shrimp"), icon("fried-shrimp")],
		[icon("cucumber"), icon("honey-pot")],
		[icon("tomato"), icon("soft-ice-cream")],
		[icon("egg"), icon("bacon")],
		[icon("running-shoe"), icon("birthday-cake")],
	]),
	speech: dialogue(
		{ nv: "woman" },
		["nv", "礼服拉不上！离舞会还有十二顿，帮我挑健康的。"],
		["nv", "“嘣！”扣子飞了，隔壁的锣响了……"],
		["nv", "拉上啦！咦，标签上写着：“窗帘，可机洗”。"],
	),
}));
