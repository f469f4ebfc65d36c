/*
 * Builds three captioned examples, a list, a menu and a table, each mixing the forms its items can
 * take. All the content is fixed, and the click handlers do nothing.
 */
import type { Classic } from '../../editions/all';
import type { Specimen } from '../Chapter';

const nothing = () => undefined;

export const lists = (edition: Classic): Specimen[] => {
  const { List, ListItem, Menu, MenuItem, MenuLink, Text } = edition;
  const { Table, TableBody, TableHead, TableTd, TableTh, TableTr } = edition;
  // List items take their content either as children or through title and description. In the last
  // menu item the handler sits on the nested MenuLink, not on the MenuItem. In the table, expanded
  // carries the text of the extra row content and is not a boolean, and the quantities are passed
  // as numbers through braces, where bare text would give strings.
  return [
    [
      'List',
      <List>
        <ListItem>Restez courtois.</ListItem>
        <ListItem>
          <Text>Ne communiquez jamais votre mot de passe, même à un conseiller qui vous le demande.</Text>
        </ListItem>
        <ListItem title="Un titre" description="et ce qu’il annonce" />
        <ListItem customIcon="tsr-check-circle" status="SUCCESS">
          Colis reçu
        </ListItem>
      </List>,
    ],
    [
      'Menu',
      <Menu>
        <MenuItem active arrow onClick={nothing}>
          Mes commandes
        </MenuItem>
        <MenuItem icon="tsr-truck" badge={2} onClick={nothing}>
          Livraisons
        </MenuItem>
        <MenuItem>
          <MenuLink arrow onClick={nothing}>
            Mes données personnelles
          </MenuLink>
        </MenuItem>
      </Menu>,
    ],
    [
      'Table',
      <Table bordered>
        <TableHead>
          <TableTr>
            <TableTh>Produit</TableTh>
            <TableTh>Quantité</TableTh>
          </TableTr>
        </TableHead>
        <TableBody>
          <TableTr expandable expanded="Référence 3021, garantie deux ans">
            <TableTd>Répéteur</TableTd>
            <TableTd>{1}</TableTd>
          </TableTr>
          <TableTr>
            <TableTd>Câble</TableTd>
            <TableTd>{2}</TableTd>
          </TableTr>
        </TableBody>
      </Table>,
    ],
  ];
};
