import { test } from "vitest";
import { levelIds } from "../../content/levelFiles";
import "./allIcons";
import { fumble } from "./fumbling";

test.each(levelIds)("level %i stands two minutes of fumbling", (id) => fumble(id));
